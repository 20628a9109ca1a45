import { useNavigation } from '@react-navigation/native';
import { type RefObject, useState } from 'react';

import { sayRefusal } from '@/api/sayRefusal';
import { useCustomActionSheet } from '@/components/sheets/useCustomActionSheet';
import { useHaptics } from '@/components/sheets/useHaptics';
import type { SheetHandle } from '@/components/sheets/useModalHandle';
import { useEventAttendeesMutation } from '@/data/events/mutations';
import type { Post } from '@/data/posts/records';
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

type Attendance = { onSuccess?: () => void; isDeclining?: boolean };

/** Attending an event, leaving it, answering its invitation and buying its ticket. */
export function useAttendance(post: Post) {
  const navigation = useNavigation<AppNavigation>();
  const haptics = useHaptics();
  const { showActionSheet } = useCustomActionSheet();
  const [loadingStates, setLoadingStates] = useState<Record<number, boolean>>({});
  const setIsLoading = (isLoading: boolean) =>
    setLoadingStates((states) => ({ ...states, [post.id]: isLoading }));

  const { attendEvent } = useEventAttendeesMutation({
    eventPost: post,
    hasToRefetchPosts: true,
    onSuccess: haptics.success,
  });

  const attend = ({ onSuccess, isDeclining }: Attendance = {}) =>
    attendEvent({ post, isDeclining })
      .then(onSuccess, sayRefusal)
      .finally(() => setIsLoading(false));

  const leavePaidEvent = () =>
    showAlert(t('events.noRefunds'), t('events.noRefundsDescription'), [
      { text: t('events.cancel'), style: 'cancel', onPress: () => setIsLoading(false) },
      { text: t('events.notGoing'), style: 'destructive', onPress: () => void attend() },
    ]);

  const buyTicket = () =>
    attend({
      onSuccess: () =>
        navigation.navigate('PaywallScreen', {
          url: post.paywall_attributes?.checkout_url ?? '',
          post,
        }),
    });

  const onRSVPPress = async ({ bottomSheetRef, isDismissing = false }: RsvpPress) => {
    const isPaid = Boolean(post.paywall_attributes?.amount);
    const hasAnswered = post.rsvp_status === 'no' || post.invited_attendee;
    setIsLoading(true);
    if (isPaid && !hasAnswered) {
      if (isDismissing) leavePaidEvent();
      else await buyTicket();
      return;
    }
    await attend({
      isDeclining: Boolean(post.invited_attendee) && isDismissing,
      // Nobody is thanked for coming before their place is sure.
      onSuccess: () => {
        if (post.rsvp_status !== 'yes') bottomSheetRef?.current?.present();
      },
    });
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
