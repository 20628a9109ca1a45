/*
 * Lists the media by which notifications arrive, one row for each entry of a fixed table. A tap
 * hands the row's medium to the details screen as its only parameter, and nothing is loaded or
 * saved here.
 */
import { ScrollView } from 'react-native';

import { column } from '@/components/containers/column';
import { ChevronRight } from '@/components/icons/ChevronRight';
import { ListItem } from '@/components/lists/ListItem';
import { useTheme } from '@/components/theme/useTheme';
import type { NotificationMedium } from '@/data/notifications/records';
import { t, type TextKey } from '@/i18n/translate';
import type { ModalScreenProps } from '@/routes/routes';

type Row = { medium: NotificationMedium; text: TextKey; testId: string };

/**
 * The table holds text keys and not texts, because it is built once when the module loads, while t
 * runs at each render. Its order is the order on the screen, and medium is also the React key, so
 * no medium may occur twice.
 */
const rows: Row[] = [
  {
    medium: 'email',
    text: 'notifications.preferences.email',
    testId: 'email-notification-pressable',
  },
  {
    medium: 'push',
    text: 'notifications.preferences.pushNotifications',
    testId: 'push-notification-pressable',
  },
  {
    medium: 'in_app',
    text: 'notifications.preferences.inAppNotifications',
    testId: 'in-app-notification-pressable',
  },
];

/** The ways in which notifications reach the member. */
export function NotificationPreferencesScreen({
  navigation,
}: ModalScreenProps<'ModalNotificationPreferences'>) {
  const { background } = useTheme();
  return (
    <ScrollView style={{ backgroundColor: background.primary }} contentContainerStyle={column}>
      {rows.map(({ medium, text, testId }) => (
        <ListItem
          key={medium}
          text={t(text)}
          testId={testId}
          rightComponent={<ChevronRight />}
          onPress={() => navigation.navigate('ModalNotificationPreferencesDetails', { medium })}
        />
      ))}
    </ScrollView>
  );
}
