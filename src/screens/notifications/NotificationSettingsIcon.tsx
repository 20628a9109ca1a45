/*
 * Draws the gear button that opens the notification preferences, which live in the modal navigator
 * and so are reached by naming that navigator first and its screen second.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { SettingGearIcon } from '@/components/icons/SettingGearIcon';
import { useTheme } from '@/components/theme/useTheme';
import { t } from '@/i18n/translate';
import type { AppNavigation } from '@/routes/routes';

export function NotificationSettingsIcon() {
  const { labels } = useTheme();
  // The type parameter lets the compiler check the nested screen name against the app's routes.
  const navigation = useNavigation<AppNavigation>();
  return (
    <Pressable
      accessibilityLabel={t('notifications.preferences.title')}
      hitSlop={10}
      style={styles.button}
      onPress={() =>
        navigation.navigate('ModalNavigator', { screen: 'ModalNotificationPreferences' })
      }
    >
      <SettingGearIcon size={24} stroke={labels.secondary} />
    </Pressable>
  );
}

/**
 * The margins set the icon apart from its neighbours, while hitSlop widens the touch area without
 * moving anything.
 */
const styles = StyleSheet.create({ button: { marginLeft: 12, marginRight: 16 } });
