import { useIsFocused, useNavigation } from '@react-navigation/native';

import { RetryView } from '@/components/containers/RetryView';
import { ChevronRight } from '@/components/icons/ChevronRight';
import { Switch } from '@/components/inputs/Switch';
import { ListItem } from '@/components/lists/ListItem';
import { HStack } from '@/components/stacks/HStack';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import {
  useGetSpaceNotificationPreferences,
  useUpdateNotificationPreferencesForSpace,
} from '@/data/notifications/preferences';
import type { NotificationMedium } from '@/data/notifications/records';
import type { Space } from '@/data/spaces/records';
import { t, type TextKey } from '@/i18n/translate';

const media: [NotificationMedium, TextKey][] = [
  ['email', 'notifications.preferences.email'],
  ['in_app', 'notifications.preferences.inAppNotifications'],
  ['push', 'notifications.preferences.pushNotifications'],
];

/** What a member hears of a space: everything or nothing, in a chat also mentions alone. */
export function SpaceNotifications({ space }: { space: Space }) {
  const { labels } = useTheme();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isChat = space.space_type === 'chat';
  // Asked for again when the member comes back from the screen on which a chat's choice is made.
  const { data, hasFailed, refetch } = useGetSpaceNotificationPreferences({
    spaceMemberId: space.space_member_id,
    enabled: isFocused,
  });
  const { updateNotificationPreferencesForSpace } = useUpdateNotificationPreferencesForSpace();
  const id = String(space.space_member_id);

  const change = (medium: NotificationMedium, isOn: boolean) =>
    void updateNotificationPreferencesForSpace({
      choice: isOn ? 'all' : 'never',
      id,
      medium,
    }).catch(() => {});

  if (hasFailed) return <RetryView onRetry={() => void refetch()} />;
  return media
    .filter(([medium]) => !isChat || medium !== 'email')
    .map(([medium, text]) => {
      const choice = data?.[medium] ?? 'never';
      const openChoices = () =>
        navigation.navigate('ModalNavigator', {
          screen: 'ModalSpaceNotificationsPreferences',
          params: { spacePreference: { choice, space_name: space.name ?? '', id }, medium },
        });
      return (
        <ListItem
          key={medium}
          text={t(text)}
          hasSeparator={false}
          isLoading={!data}
          onPress={isChat ? openChoices : undefined}
          rightComponent={
            isChat ? (
              <HStack spacing={8}>
                <Display color={labels.tertiary}>{t(`notifications.choices.${choice}`)}</Display>
                <ChevronRight />
              </HStack>
            ) : (
              <Switch
                accessibilityLabel={t(text)}
                value={choice === 'all'}
                onValueChange={(isOn) => change(medium, isOn)}
              />
            )
          }
        />
      );
    });
}
