import apiClient from '@/api/query/apiClient';
import { keepThroughOlderAnswers } from '@/api/query/earlyChanges';
import { patchRecord } from '@/api/query/patchRecord';
import type { QueryKey } from '@/api/query/queryKey';
import type { AgentChatMessage } from '@/data/chat/records';
import { useCommunityId } from '@/data/session/useCommunityId';
import { useWebsocket } from '@/data/session/useWebsocket';

import {
  AGENT_CHATS_KEY,
  AGENT_CHAT_KEY,
  AGENT_MESSAGES_KEY,
  UNREAD_AGENT_CHATS_KEY,
} from './keys';
import { useAgentChatMessages } from './queries';

const CHANNEL = 'CommunityInbox::MobileMemberChannel';

/** Keeps the list of chats with agents, and the count of the unread ones, current. */
export function useLiveAgentChats() {
  const communityId = useCommunityId();
  const feeds = [
    [AGENT_CHATS_KEY, communityId],
    [UNREAD_AGENT_CHATS_KEY, communityId],
  ];
  useWebsocket({
    channel: CHANNEL,
    feeds,
    onMessageReceived({ event }) {
      if (event !== 'updateChat') return;
      for (const key of feeds) apiClient.followEvent(key);
    },
  });
}

/** The messages of a chat with an agent, kept current while an answer is being written. */
export function useAgentChatWebSocket({ chatId }: { chatId: number }) {
  const communityId = useCommunityId();
  const { messages, refetch, ...list } = useAgentChatMessages({ chatId });
  const talk = [AGENT_MESSAGES_KEY, communityId, chatId];
  const details = [AGENT_CHAT_KEY, communityId, chatId];
  const refetchChat = () => {
    void refetch();
    void apiClient.invalidateQueries(details);
  };
  useWebsocket({
    channel: CHANNEL,
    feeds: [talk, details],
    onMessageReceived({ event, json_message }) {
      // The events don't say which chat they are about.
      if (event === 'updateMessage' && json_message) {
        showWriting(talk, json_message as unknown as AgentChatMessage);
        apiClient.followEvent(talk);
      }
      if (event === 'updateChat') apiClient.followEvent(details);
    },
    // What was fetched before the subscription began is stale.
    onSubscribed: refetchChat,
  });
  return { agentChatMessages: messages, ...list, refetchChat };
}

/** Patches the cache at each word of an answer, since refetches are throttled. */
function showWriting(talk: QueryKey, { id, body }: AgentChatMessage) {
  if (typeof body !== 'object') return;
  keepThroughOlderAnswers([patchRecord<AgentChatMessage>([talk], id, () => ({ body }))]);
}
