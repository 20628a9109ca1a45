import { getAgentChatDetailsUrl, getAgentChatMessagesUrl } from '@/api/urls/agentChats';
import { withQuery } from '@/api/urls/build';
import type { AgentChat, AgentChatMessage } from '@/data/chat/records';
import { useCommunityList, useCommunityQuery } from '@/data/session/useCommunityQuery';

type Chat = { chatId: number; enabled?: boolean };

/** Agents go on answering when their chat is closed, and nothing brings that in until it is opened. */
const ASK_ANEW = { refetchOnMount: 'always' } as const;

export function useGetAgentChatDetails({ chatId, enabled = true }: Chat) {
  const { data, ...query } = useCommunityQuery<Partial<AgentChat>>(
    ['get-agent-chat-details', chatId],
    (communityId) => getAgentChatDetailsUrl({ communityId, chatId }),
    { enabled: enabled && chatId !== 0, retry: 2, ...ASK_ANEW },
  );
  // While the platform is down the answer is an empty record.
  return { agentChatDetails: data?.id ? (data as AgentChat) : undefined, ...query };
}

/** The messages in the order of the pages; when each was sent tells the order of the talk. */
export function useAgentChatMessages({
  chatId,
  enabled = true,
  perPage = 20,
}: Chat & { perPage?: number }) {
  const { records, ...list } = useCommunityList<AgentChatMessage>(
    ['get-agent-chat-messages', chatId],
    (communityId, page) =>
      withQuery(getAgentChatMessagesUrl({ communityId, chatId }), { page, per_page: perPage }),
    { enabled: enabled && chatId !== 0, ...ASK_ANEW },
  );
  return { messages: records, ...list };
}
