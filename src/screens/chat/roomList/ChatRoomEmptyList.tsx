import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { RoundedButton, RoundedButtonSizes } from '@/components/buttons/RoundedButton';
import { EmptyMessage } from '@/components/stacks/EmptyMessage';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Title } from '@/components/typography/Title';
import { t } from '@/i18n/translate';

type ChatRoomEmptyListProps = {
  isInbox: boolean;
  isMessagingEnabled: boolean;
  isSearching: boolean;
  onNewChat: () => void;
};

export function ChatRoomEmptyList({
  isInbox,
  isMessagingEnabled,
  isSearching,
  onNewChat,
}: ChatRoomEmptyListProps) {
  if (!isMessagingEnabled) {
    return (
      <ChatRoomEmptyListComponent
        title={t('messages.messagesDisabledTitle')}
        description={t('messages.messagesDisabledDescription')}
      />
    );
  }
  if (!isInbox) {
    return (
      <View style={[styles.area, styles.agents]}>
        <EmptyMessage
          title={t('chat.noAgentMessages')}
          description={t('chat.noAgentMessagesDescription')}
        />
        <NewChatButton title={t('chat.noAgentMessagesButton')} onPress={onNewChat} />
      </View>
    );
  }
  if (isSearching) {
    return (
      <ChatRoomEmptyListComponent
        title={t('search.noResults')}
        description={t('search.noResultsDescription')}
      />
    );
  }
  return (
    <ChatRoomEmptyListComponent
      title={t('messages.emptyListTitle')}
      description={t('messages.emptyListDescription')}
    >
      <NewChatButton title={t('messages.emptyListButton')} onPress={onNewChat} />
    </ChatRoomEmptyListComponent>
  );
}

type MessageProps = { title: string; description: string; children?: ReactNode };

function ChatRoomEmptyListComponent({ title, description, children }: MessageProps) {
  const { labels } = useTheme();
  return (
    <View style={styles.area}>
      <Title type="secondary" color={labels.primary}>
        {title}
      </Title>
      <Display color={labels.secondary}>{description}</Display>
      {children}
    </View>
  );
}

const NewChatButton = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <RoundedButton
    title={title}
    size={RoundedButtonSizes.large}
    isFullWidth={false}
    style={styles.button}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  area: { flex: 1, justifyContent: 'center', gap: 8, padding: 20 },
  agents: { gap: 16 },
  button: { marginTop: 8 },
});
