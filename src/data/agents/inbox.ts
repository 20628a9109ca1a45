import { fetchRequest } from '@/api/fetchRequest';
import apiClient from '@/api/query/apiClient';
import { useMutation } from '@/api/query/useMutation';
import { sayRefusal } from '@/api/sayRefusal';
import {
  getAgentChatsUrl,
  getCommunityBotProfilesUrl,
  getDeleteAgentChatUrl,
  getUnreadMemberAgentChatsCountUrl,
} from '@/api/urls/agentChats';
import type { AgentChat, CommunityBotProfile } from '@/data/chat/records';
import { useCommunityId } from '@/data/session/useCommunityId';
import { useCommunityList, useCommunityQuery } from '@/data/session/useCommunityQuery';

/** The member's chats with the community's agents. */
export function useGetAgentChats() {
  const { records, ...list } = useCommunityList<AgentChat>(
    ['get-agent-chats'],
    (communityId, pageParam) => getAgentChatsUrl({ communityId, pageParam }),
  );
  return { agentChats: records, ...list };
}

/** How many of those chats have answers that the member has not read. */
export function useGetUnreadMemberAgentChatsCount(ofCommunity?: number) {
  const { data, refetch } = useCommunityQuery<{ count?: number }>(
    ['get-unread-member-agent-chats-count'],
    (communityId) => getUnreadMemberAgentChatsCountUrl({ communityId }),
    { communityId: ofCommunity },
  );
  return { unreadMemberAgentChatsCount: data?.count ?? 0, refetch };
}

export function useDeleteAgentChat() {
  const communityId = useCommunityId();
  const { mutateAsync, isLoading } = useMutation(
    ({ chatId }: { chatId: number }) =>
      fetchRequest(getDeleteAgentChatUrl({ communityId, chatId }), { method: 'DELETE' }, true),
    {
      onSuccess() {
        void apiClient.invalidateQueries(['get-agent-chats', communityId]);
        void apiClient.invalidateQueries(['get-unread-member-agent-chats-count', communityId]);
      },
      onError: sayRefusal,
    },
  );
  return { deleteAgentChat: mutateAsync, isLoading };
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
