import { findInList } from '@/api/ask';
import { deleteRecord } from '@/api/deleteRecord';
import { fetchRequest } from '@/api/fetchRequest';
import { postOnce } from '@/api/lostAnswer';
import apiClient from '@/api/query/apiClient';
import { useMutation } from '@/api/query/useMutation';
import { sayRefusal } from '@/api/sayRefusal';
import {
  getAgentChatMarkAsReadUrl,
  getAgentChatPauseAiUrl,
  getAgentChatResumeAiUrl,
  getAgentChatsUrl,
  getCreateAgentChatUrl,
  getDeleteAgentChatUrl,
} from '@/api/urls/agentChats';
import { ROOMS_KEY } from '@/data/chat/keys';
import type { AgentChat } from '@/data/chat/records';
import { useCommunityId } from '@/data/session/useCommunityId';

import {
  AGENT_CHATS_KEY,
  AGENT_CHAT_KEY,
  AGENT_MESSAGES_KEY,
  UNREAD_AGENT_CHATS_KEY,
} from './keys';

type Chat = { chatId: number };

/** The lists that show chats with agents, or count the unread ones. */
function refreshInbox(communityId: number) {
  void apiClient.invalidateQueries([AGENT_CHATS_KEY, communityId]);
  void apiClient.invalidateQueries([UNREAD_AGENT_CHATS_KEY, communityId]);
  void apiClient.invalidateQueries([ROOMS_KEY, communityId]);
}

export function useCreateAgentChat() {
  const communityId = useCommunityId();
  const { mutateAsync, isLoading } = useMutation(
    (agentId: number) =>
      postOnce<AgentChat>(
        {
          url: getCreateAgentChatUrl({ communityId }),
          body: JSON.stringify({ community_bot_profile_id: agentId }),
        },
        // A chat with the agent in which nobody has written is as good as a new one.
        () =>
          findInList<AgentChat>(
            getAgentChatsUrl({ communityId }),
            ({ community_bot_profile, last_message }) =>
              community_bot_profile?.id === agentId && !last_message,
          ),
      ),
    { onSuccess: () => refreshInbox(communityId) },
  );
  return {
    createAgentChat: ({ agentId }: { agentId: number }) => mutateAsync(agentId),
    isLoading,
  };
}

export function useMarkAgentChatAsReadApi() {
  const communityId = useCommunityId();
  const { mutateAsync, isLoading } = useMutation(
    ({ chatId }: Chat) =>
      // Silent, because the member didn't ask for it.
      fetchRequest(
        getAgentChatMarkAsReadUrl({ communityId, chatId }),
        { method: 'PATCH', isSilent: true },
        true,
      ),
    { onSuccess: () => refreshInbox(communityId) },
  );
  return { markAgentChatAsRead: mutateAsync, isLoading };
}

export function useDeleteAgentChat() {
  const communityId = useCommunityId();
  const { mutateAsync, isLoading } = useMutation(
    ({ chatId }: Chat) => deleteRecord(getDeleteAgentChatUrl({ communityId, chatId })),
    {
      onSuccess() {
        void apiClient.invalidateQueries([AGENT_CHATS_KEY, communityId]);
        void apiClient.invalidateQueries([UNREAD_AGENT_CHATS_KEY, communityId]);
      },
      onError: sayRefusal,
    },
  );
  return { deleteAgentChat: mutateAsync, isLoading };
}

export function useAgentChatPauseAi() {
  const { mutateAsync, isLoading } = useAnswering(getAgentChatPauseAiUrl);
  return { pauseAgentChatAi: mutateAsync, isLoading };
}

export function useAgentChatResumeAi() {
  const { mutateAsync, isLoading } = useAnswering(getAgentChatResumeAiUrl);
  return { resumeAgentChatAi: mutateAsync, isLoading };
}

/** Whether the agent answers in a chat. */
function useAnswering(getUrl: typeof getAgentChatPauseAiUrl) {
  const communityId = useCommunityId();
  return useMutation(
    ({ chatId }: Chat) =>
      fetchRequest<AgentChat>(getUrl({ communityId, chatId }), { method: 'PATCH' }, true),
    {
      onSuccess({ id }) {
        refreshInbox(communityId);
        void apiClient.invalidateQueries([AGENT_MESSAGES_KEY, communityId, id]);
        void apiClient.invalidateQueries([AGENT_CHAT_KEY, communityId, id]);
      },
    },
  );
}
