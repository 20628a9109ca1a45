/*
 * Draws the button that marks all notifications as read. A press runs the mutation; on success the
 * member feels and sees a confirmation, and the new counts are fetched.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';

import { ReadAllIcon } from '@/components/icons/ReadAllIcon';
import { useHaptics } from '@/components/sheets/useHaptics';
import type { Theme } from '@/components/theme/theme';
import { useReadAllNotifications } from '@/data/notifications/mutations';
import { useGetNewNotificationsCount } from '@/data/notifications/queries';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';

export function ReadAllNotificationsIcon({ theme: { labels } }: { theme: Theme }) {
  const haptics = useHaptics();
  const { refetch } = useGetNewNotificationsCount();
  const { markAllNotificationsAsRead } = useReadAllNotifications();

  // The second handler of then catches a refused mutation, so no rejection is left unhandled and
  // neither the toast nor the refetch happens.
  const readAll = () =>
    markAllNotificationsAsRead().then(
      () => {
        haptics.success();
        showToast(t('notifications.markedAsRead'));
        // Asked for only after the mutation has succeeded, since an earlier request could still
        // bring the old counts. Nothing waits for the answer.
        void refetch();
      },
      () => {}, // The counts stay, which says enough.
    );

  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={t('controls.readNotifications')}
      hitSlop={10}
      style={styles.button}
      onPress={readAll}
    >
      <ReadAllIcon size={24} stroke={labels.secondary} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({ button: { marginRight: 16 } });
