/*
 * Loads the notification preferences of one medium and shows a skeleton, a retry view or the
 * template. The medium comes from the route and goes along with the query, with each change and
 * with the screen for a chat space, so everything done here concerns that medium alone.
 */
import { useLayoutEffect } from 'react';

import { RetryView } from '@/components/containers/RetryView';
import {
  useGetNotificationPreferences,
  useUpdateNotificationPreferences,
  useUpdateNotificationPreferencesForSpace,
} from '@/data/notifications/preferences';
import type { NotificationMedium } from '@/data/notifications/records';
import { t, type TextKey } from '@/i18n/translate';
import type { ModalScreenProps } from '@/routes/routes';

import { NotificationPreferencesDetailsTemplate } from './NotificationPreferencesDetailsTemplate';
import { NotificationPreferencesDetailsTemplateSkeleton } from './NotificationPreferencesDetailsTemplateSkeleton';

/**
 * A medium without a title doesn't compile. Email uses the general title of the preferences.
 */
const titles: Record<NotificationMedium, TextKey> = {
  push: 'notifications.preferences.pushNotifications',
  in_app: 'notifications.preferences.inAppNotifications',
  email: 'notifications.preferences.title',
};

/** What the member is told about by one medium. */
export function NotificationPreferencesDetailsScreen({
  navigation,
  route,
}: ModalScreenProps<'ModalNotificationPreferencesDetails'>) {
  const { medium } = route.params;
  const { data, isLoading, hasFailed, refetch } = useGetNotificationPreferences({ medium });
  const { updateNotificationPreferences } = useUpdateNotificationPreferences();
  const { updateNotificationPreferencesForSpace } = useUpdateNotificationPreferencesForSpace();
  // A layout effect runs before the screen is painted, so the header doesn't first flash another
  // title. It runs again if the medium changes.
  useLayoutEffect(() => navigation.setOptions({ title: t(titles[medium]) }), [navigation, medium]);

  if (isLoading) return <NotificationPreferencesDetailsTemplateSkeleton />;
  // A failure shows the retry view even when data is at hand. Past this line the data is certain
  // to exist, which the template relies on.
  if (!data || hasFailed) return <RetryView onRetry={() => void refetch()} />;
  return (
    <NotificationPreferencesDetailsTemplate
      preferences={data}
      // A refused change is taken back and said.
      updateNotificationPreferences={(change) =>
        void updateNotificationPreferences({ ...change, medium }).catch(() => {})
      }
      updateNotificationPreferencesForSpace={(change) =>
        void updateNotificationPreferencesForSpace({ ...change, medium }).catch(() => {})
      }
      onPressChatSpace={({ id, choice, space_name }) =>
        navigation.navigate('ModalSpaceNotificationsPreferences', {
          spacePreference: { id: String(id), choice, space_name },
          medium,
        })
      }
    />
  );
}
