/*
 * Works out how one member stands towards one event and shows it as a single button.
 * useEventPostData supplies the state, useAttendance the answers and useJoinStream the way into
 * the stream; getLook then picks title, label and handler for the first case that fits. The order
 * of the cases is therefore part of the behaviour.
 */
import {
  RoundedButton,
  type RoundedButtonProps,
  RoundedButtonSizes,
  RoundedButtonVariants,
} from '@/components/buttons/RoundedButton';
import { GoingIcon } from '@/components/icons/GoingIcon';
import { useTheme } from '@/components/theme/useTheme';
import type { Post } from '@/data/posts/records';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';

import { type ConfirmationSheetRef, useAttendance } from './useAttendance';
import { useEventPostData } from './useEventPostData';
import { useJoinStream } from './useJoinStream';

type RSVPButtonProps = {
  post: Post;
  /** Shown to whoever says that they are going. */
  bottomSheetRef?: ConfirmationSheetRef;
  size?: RoundedButtonSizes;
};

/** The one button of an event: attend, leave, answer an invitation, buy a ticket, join the stream. */
export function RSVPButton({
  post,
  bottomSheetRef,
  size = RoundedButtonSizes.medium,
}: RSVPButtonProps) {
  const { loadingStates, onRSVPPress, onInvitedButtonPress } = useAttendance(post);
  const { joinStream, isLoading: isJoining } = useJoinStream(post);
  const { background } = useTheme();
  const { currentCommunityMember } = useCommunityMemberContext();
  const event = useEventPostData({ post });
  const { RSVP_BUTTON_OPTIONS: titles, rsvpStatus } = event;

  // Builds a handler instead of calling at once: answer(true) withdraws, answer(false) says that
  // the member is coming.
  const answer = (isDismissing: boolean) => () =>
    void onRSVPPress({ bottomSheetRef, isDismissing });
  const quiet = { backgroundColor: background.secondary };

  const getLook = (): RoundedButtonProps => {
    // Without the check for undefined, a post lacking an author id would match a viewer who has no
    // member record, as both ids would be undefined.
    const isAuthor =
      post.author?.community_member_id !== undefined &&
      post.author.community_member_id === currentCommunityMember?.id;
    // Stands before the 'yes' case, so during a live event a member who is going joins instead of
    // leaving.
    if (event.isLiveEventHappening && (rsvpStatus === 'yes' || isAuthor)) {
      return {
        title: titles.JOIN_LIVE_EVENT,
        accessibilityLabel: 'Join Live Event',
        testID: 'post-event-card-join-live-stream-button',
        onPress: joinStream,
      };
    }
    if (rsvpStatus === 'no') {
      return {
        title: titles.NOT_GOING,
        accessibilityLabel: 'Not Going',
        onPress: answer(false),
      };
    }
    if (rsvpStatus === 'yes') {
      return {
        title: titles.GOING,
        accessibilityLabel: 'Going',
        style: quiet,
        iconRight: <GoingIcon width={20} height={18} />,
        onPress: answer(true),
      };
    }
    // Comes after both answers, so an invitation shows only while there is neither a yes nor a no.
    if (event.isInvited) {
      return {
        title: titles.INVITED,
        accessibilityLabel: 'Invited',
        style: quiet,
        onPress: onInvitedButtonPress,
      };
    }
    // Only this case looks at isEventFull, so a full event still lets members who are going leave.
    return {
      title: event.isAPaidEvent ? titles.BUY_TICKET : titles.RSVP,
      accessibilityLabel: event.isAPaidEvent ? 'Buy Ticket' : 'RSVP',
      shouldCapitalizeTitle: false,
      isDisabled: event.isEventFull,
      onPress: answer(false),
    };
  };

  // getLook is spread last, so its testID replaces the general one for a live event.
  return (
    <RoundedButton
      size={size}
      variant={RoundedButtonVariants.secondary}
      isFullWidth={false}
      isLoading={isJoining || loadingStates[post.id]}
      testID="post-event-card-rsvp-button"
      {...getLook()}
    />
  );
}
