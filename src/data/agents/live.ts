import apiClient from '@/api/query/apiClient';
import { useCommunityId } from '@/data/session/useCommunityId';
import { useWebsocket } from '@/data/session/useWebsocket';

import { useAgentChatMessages } from './chat';

type Chat = { chatId: number; enabled?: boolean };

/**
 * A chat with an agent, kept current while the answers are being written. The list of such chats
 * stays current as well, also with `enabled` off.
 */
export function useAgentChatWebSocket({ chatId, enabled = true }: Chat) {
  const communityId = useCommunityId();
  const { messages, refetch, ...list } = useAgentChatMessages({ chatId, enabled });
  const { ws } = useWebsocket({
    channel: 'CommunityInbox::MobileMemberChannel',
    feeds: [
      ['get-agent-chats', communityId],
      ['get-agent-chat-messages', communityId, chatId],
      ['get-agent-chat-details', communityId, chatId],
    ],
    onMessageReceived({ event, json_message }) {
      // The event doesn't say which chat it is about.
      if (event === 'updateMessage' && json_message && enabled) void refetch();
      if (event === 'updateChat') void apiClient.refetchQueries(['get-agent-chats', communityId]);
    },
  });
  return { ws, agentChatMessages: messages, refetchAgentChatMessages: refetch, ...list };
}
