import { StyleSheet, View } from 'react-native';

import { RoundedButton, RoundedButtonSizes } from '@/components/buttons/RoundedButton';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Title } from '@/components/typography/Title';
import { t } from '@/i18n/translate';

type ChatRoomEmptyListProps = { isMessagingEnabled: boolean; onNewChat: () => void };

export function ChatRoomEmptyList({ isMessagingEnabled, onNewChat }: ChatRoomEmptyListProps) {
  const { labels } = useTheme();
  const [title, description] = isMessagingEnabled
    ? [t('messages.emptyListTitle'), t('messages.emptyListDescription')]
    : [t('messages.messagesDisabledTitle'), t('messages.messagesDisabledDescription')];
  return (
    <View style={styles.area}>
      <Title color={labels.primary}>{title}</Title>
      <Display color={labels.secondary}>{description}</Display>
      {isMessagingEnabled && (
        <RoundedButton
          title={t('messages.emptyListButton')}
          size={RoundedButtonSizes.large}
          isFullWidth={false}
          style={styles.button}
          onPress={onNewChat}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, justifyContent: 'center', gap: 8, padding: 20 },
  button: { marginTop: 8 },
});
