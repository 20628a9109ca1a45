import { StyleSheet, View } from 'react-native';

import { AgentIcon } from '@/components/icons/AgentIcon';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import type { AgentChat } from '@/data/chat/records';
import { t } from '@/i18n/translate';

import { ChatRoomListItem } from './ChatRoomListItem';

/** Brings the latest chat with an agent among those with members. */
export function LastAgentChatCard({ agentChat }: { agentChat: AgentChat }) {
  const { agent } = useTheme();
  return (
    <View style={[styles.card, { backgroundColor: agent.secondary }]}>
      <View style={styles.header}>
        <AgentIcon size={14} stroke={agent.primary} />
        <Display type="footnote-semibold" color={agent.primary}>
          {t('messages.agents')}
        </Display>
      </View>
      <ChatRoomListItem chatRoom={agentChat} hasLongPress={false} isCompact />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 20, borderRadius: 12, overflow: 'hidden' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingTop: 10,
    paddingHorizontal: 12,
  },
});
