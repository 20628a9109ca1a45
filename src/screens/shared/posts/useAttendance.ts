import { useNavigation } from '@react-navigation/native';
import { useStore } from 'jotai';
import { type RefObject, useState } from 'react';

import { sayRefusal } from '@/api/sayRefusal';
import { useAskFirst } from '@/components/sheets/useAskFirst';
import { useCustomActionSheet } from '@/components/sheets/useCustomActionSheet';
import { useHaptics } from '@/components/sheets/useHaptics';
import type { SheetHandle } from '@/components/sheets/useModalHandle';
import { useNoteScreen } from '@/components/sheets/useNoteScreen';
import { useEventAttendeesMutation } from '@/data/events/mutations';
import { activeTabAtom } from '@/data/home/homeAtoms';
import type { Post } from '@/data/posts/records';
import { useCommunityId } from '@/data/session/useCommunityId';
import { showAlert } from '@/device/alert/alert';
import { t } from '@/i18n/translate';
import type { AppNavigation } from '@/routes/routes';

export type ConfirmationSheetRef = RefObject<SheetHandle | null>;

type RsvpPress = {
  /** The sheet that tells an attendee what comes next. */
  bottomSheetRef?: ConfirmationSheetRef;
  /** The member no longer wants to go, or declines an invitation. */
  isDismissing?: boolean;
};

type Attendance = { bottomSheetRef?: ConfirmationSheetRef; isDeclining?: boolean };

/** Attending an event, leaving it, answering its invitation and buying its ticket. */
export function useAttendance(post: Post) {
  const navigation = useNavigation<AppNavigation>();
  const communityId = useCommunityId();
  const haptics = useHaptics();
  const noteScreen = useNoteScreen();
  const store = useStore();
  const askFirst = useAskFirst();
  const { showActionSheet } = useCustomActionSheet();
  const [loadingStates, setLoadingStates] = useState<Record<number, boolean>>({});
  const setIsLoading = (isLoading: boolean) =>
    setLoadingStates((states) => ({ ...states, [post.id]: isLoading }));

  const { attendEvent } = useEventAttendeesMutation({ eventPost: post, hasToRefetchPosts: true });

  const isPaid = Boolean(post.paywall_attributes?.amount);
  const isGoing = post.rsvp_status === 'yes';
  const hasLimit = Boolean(post.event_setting_attributes?.rsvp_limit);

  const attend = ({ bottomSheetRef, isDeclining = false }: Attendance = {}) => {
    // A late answer must not open anything above another screen or home tab.
    const isScreenInView = noteScreen();
    const homeTab = store.get(activeTabAtom).key;
    const isStillThere = () => isScreenInView() && store.get(activeTabAtom).key === homeTab;
    const follow = ({ rsvp_status }: Pick<Post, 'rsvp_status'>) => {
      const isLeaving = isGoing || isDeclining;
      // `post` may be stale, from before the payment: only the answer tells who has a ticket.
      const mustPay = isPaid && !isLeaving && rsvp_status !== 'yes';
      // It may cost something by now, and then the price shows with the next answer.
      const isDone = isLeaving || rsvp_status === 'yes';
      if (isDone) haptics.success();
      if (isLeaving || !isStillThere()) return;
      if (mustPay) openCheckout();
      else if (isDone) bottomSheetRef?.current?.present();
    };
    return attendEvent({ post, isDeclining })
      .then(follow, sayRefusal)
      .finally(() => setIsLoading(false));
  };

  const openCheckout = () =>
    navigation.navigate('PaywallScreen', {
      url: post.paywall_attributes?.checkout_url ?? '',
      post,
      communityId,
    });

  const leavePaidEvent = () =>
    showAlert(t('events.noRefunds'), t('events.noRefundsDescription'), [
      { text: t('events.cancel'), style: 'cancel', onPress: () => setIsLoading(false) },
      { text: t('events.notGoing'), style: 'destructive', onPress: () => void attend() },
    ]);

  const onRSVPPress = async ({ bottomSheetRef, isDismissing = false }: RsvpPress) => {
    const answer = () => {
      setIsLoading(true);
      return attend({
        bottomSheetRef,
        isDeclining: Boolean(post.invited_attendee) && isDismissing,
      });
    };
    if (!isGoing || !isDismissing) return answer();
    if (isPaid) {
      setIsLoading(true);
      return leavePaidEvent();
    }
    // Nobody here knows how many places are left by now.
    if (hasLimit) {
      const question = { title: t('events.placeMayGo'), action: t('events.notGoing') };
      return askFirst(question, () => void answer());
    }
    return answer();
  };

  const onInvitedButtonPress = () => {
    const options = [t('events.going'), t('events.notGoing'), t('events.cancel')];
    showActionSheet({ options, cancelButtonIndex: 2 }, (index) => {
      if (index === 0) void attend();
      if (index === 1) void onRSVPPress({ isDismissing: true });
    });
  };

  return { loadingStates, onAttendEvent: attend, onRSVPPress, onInvitedButtonPress };
}
