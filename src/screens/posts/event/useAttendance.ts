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
import { fetchEvent, hasTicket } from '@/data/events/ticket';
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
    const isLeaving = isGoing || isDeclining;
    // Whoever declined may have a ticket from before, and an invitation may be one.
    const isBuying = isPaid && !isLeaving && !post.rsvp_status && !post.invited_attendee;
    const readEvent = () => fetchEvent(communityId, post);
    const thank = () => {
      haptics.success();
      if (isStillThere()) bottomSheetRef?.current?.present();
    };

    const answer = async () => {
      // Only before the request does "yes" stand for a ticket: the platform may count as going
      // whoever asks for one.
      if (isBuying && hasTicket(await readEvent())) return thank();
      const attendee = await attendEvent({ post, isDeclining });
      if (isLeaving) return haptics.success();
      if (!isBuying && hasTicket(attendee)) return thank();
      // It may cost something by now, and then the price shows with the next answer.
      if (!isPaid) return;
      // Whoever may count as going by now has to get to the checkout. It would take a "yes" that it reads
      // there for a payment, and so is told one at once.
      const event = await readEvent().catch(() => ({ ...post, rsvp_status: 'yes' as const }));
      if (isStillThere()) openCheckout(event);
    };
    return answer()
      .catch(sayRefusal)
      .finally(() => setIsLoading(false));
  };

  const openCheckout = (event: Post) =>
    navigation.navigate('PaywallScreen', {
      url: post.paywall_attributes?.checkout_url ?? '',
      post: event,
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
