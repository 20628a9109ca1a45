import { isAnything } from '@/api/isAnswer';
import { retryUpTo } from '@/api/query/retries';
import {
  getAgentChatDetailsUrl,
  getAgentChatMessagesUrl,
  getAgentChatsUrl,
  getCommunityBotProfilesUrl,
  getUnreadMemberAgentChatsCountUrl,
} from '@/api/urls/agentChats';
import { withQuery } from '@/api/urls/build';
import type { AgentChat, AgentChatMessage, CommunityBotProfile } from '@/data/chat/records';
import {
  useCommunityList,
  useCommunityQuery,
  useCommunityRecord,
} from '@/data/session/useCommunityQuery';

import {
  AGENT_CHATS_KEY,
  AGENT_CHAT_KEY,
  AGENT_MESSAGES_KEY,
  UNREAD_AGENT_CHATS_KEY,
} from './keys';

/** The member's chats with the community's agents. */
export function useGetAgentChats() {
  const { records, ...list } = useCommunityList<AgentChat>(
    [AGENT_CHATS_KEY],
    (communityId, pageParam) => getAgentChatsUrl({ communityId, pageParam }),
  );
  return { agentChats: records, ...list };
}

/** How many of those chats have answers that the member has not read. */
export function useGetUnreadMemberAgentChatsCount(ofCommunity?: number) {
  const { data, refetch } = useCommunityQuery<{ count?: number }>(
    [UNREAD_AGENT_CHATS_KEY],
    (communityId) => getUnreadMemberAgentChatsCountUrl({ communityId }),
    { communityId: ofCommunity, isAnswer: isAnything },
  );
  return { unreadMemberAgentChatsCount: data?.count ?? 0, refetch };
}

/** The community's agents, or those that a search text finds. */
export function useGetCommunityBotProfiles({
  searchText = '',
  enabled,
}: {
  searchText?: string;
  enabled?: boolean;
}) {
  const { records, ...list } = useCommunityList<CommunityBotProfile>(
    ['get-community-bot-profiles', searchText],
    (communityId, pageParam) => getCommunityBotProfilesUrl({ communityId, pageParam, searchText }),
    { enabled },
  );
  return { botProfiles: records, ...list };
}

type Chat = { chatId: number; enabled?: boolean };

/** Always stale: agents go on answering in a closed chat, and no live event reports that. */
const ASK_ANEW = { refetchOnMount: 'always' } as const;

export function useGetAgentChatDetails({ chatId, enabled = true }: Chat) {
  const { data, ...query } = useCommunityRecord<AgentChat>(
    [AGENT_CHAT_KEY, chatId],
    (communityId) => getAgentChatDetailsUrl({ communityId, chatId }),
    { enabled: enabled && chatId !== 0, retry: retryUpTo(2), ...ASK_ANEW },
  );
  return { agentChatDetails: data, ...query };
}

/** The messages in the order of the pages; when each was sent tells the order of the talk. */
export function useAgentChatMessages({
  chatId,
  enabled = true,
  perPage = 20,
}: Chat & { perPage?: number }) {
  const { records, ...list } = useCommunityList<AgentChatMessage>(
    [AGENT_MESSAGES_KEY, chatId],
    (communityId, page) =>
      withQuery(getAgentChatMessagesUrl({ communityId, chatId }), { page, per_page: perPage }),
    { enabled: enabled && chatId !== 0, ...ASK_ANEW },
  );
  return { messages: records, ...list };
}
