import { replaceEqualDeep } from '@tanstack/react-query';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { PhotoProfile } from '@/components/avatars/PhotoProfile';
import type { AgentChatMessage } from '@/data/chat/records';
import { MessageBody } from '@/richText/view/MessageBody';

import { AgentSources } from './AgentSources';

type AgentChatCardProps = { chatMessage: AgentChatMessage };

/** A message in a chat with an agent. Two people talk there: the pictures say who. */
export const AgentChatCard = memo(
  function AgentChatCard({ chatMessage }: AgentChatCardProps) {
    const { id, body, community_member, community_bot_profile, sources } = chatMessage;
    const author = community_member ?? community_bot_profile;
    return (
      <View testID={`agent-chat-card-${id}`} style={styles.card}>
        <PhotoProfile name={author?.name} source={{ uri: author?.avatar_url ?? '' }} size="md" />
        <View style={styles.body}>
          <MessageBody body={body} />
          {Array.isArray(sources) && sources.length > 0 && (
            <AgentSources key={id} sources={sources} />
          )}
        </View>
      </View>
    );
  },
  (before, after) => replaceEqualDeep(before.chatMessage, after.chatMessage) === before.chatMessage,
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 12,
    marginTop: 12,
    paddingVertical: 2,
    paddingHorizontal: 20,
  },
  body: { flex: 1 },
});
