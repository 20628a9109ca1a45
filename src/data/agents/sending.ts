import { findInList } from '@/api/ask';
import { addRecord } from '@/api/query/addAndRemoveRecord';
import apiClient from '@/api/query/apiClient';
import { flattenPages, type PagedQueryData, type PagedResponse } from '@/api/query/paging';
import { useMutation } from '@/api/query/useMutation';
import { getAgentChatMessagesUrl, getSendAgentChatMessageUrl } from '@/api/urls/agentChats';
import type { AgentChatMessage } from '@/data/chat/records';
import { convertHtmlToTipTapContent } from '@/data/richText/convertHtmlToTipTapContent';
import { isSameBody } from '@/data/richText/isSameBody';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { useCommunityId } from '@/data/session/useCommunityId';
import type { Outgoing } from '@/data/writing/records';
import { type FindSent, isNewer, sendOnce } from '@/data/writing/sendOnce';

import { AGENT_CHAT_KEY, AGENT_MESSAGES_KEY } from './keys';

type CachedMessages = PagedQueryData<PagedResponse<AgentChatMessage>>;

/** Looks for a message of the member that may have arrived in the chat. */
export function useFindSentAgentMessage(chatId: number): FindSent<AgentChatMessage> {
  const communityId = useCommunityId();
  return (outgoing) =>
    findInList<AgentChatMessage>(
      getAgentChatMessagesUrl({ communityId, chatId }),
      (message) =>
        message.community_member &&
        isNewer(outgoing, message) &&
        isSameBody({ body: message.body?.body }, outgoing),
    );
}

/** Optimistic update: the message shows at once, and goes again when it can't be sent. */
export function useSendAgentChatMessage({ chatId }: { chatId: number }) {
  const communityId = useCommunityId();
  const { currentCommunityMember: member } = useCommunityMemberContext();
  const find = useFindSentAgentMessage(chatId);
  const messages = [AGENT_MESSAGES_KEY, communityId, chatId];

  return useMutation(
    (outgoing: Outgoing) =>
      sendOnce(
        outgoing,
        {
          url: getSendAgentChatMessageUrl({ communityId, chatId }),
          body: mountAgentChatRequestBody('', outgoing.text, []),
          isAnswerFree: true,
          failure: 'errors.unableToSendMessage',
        },
        find,
      ),
    {
      scope: () => `send-agent-message-${chatId}`,
      optimistic(outgoing) {
        const now = new Date();
        const placeholder: AgentChatMessage = {
          id: -now.getTime(),
          body: { body: convertHtmlToTipTapContent(outgoing.text) },
          community_member: { name: member?.name ?? '', avatar_url: member?.avatar_url },
          created_at: now.toISOString(),
        };
        const known = flattenPages(apiClient.getQueryData<CachedMessages>(messages));
        const lastId = Math.max(0, ...known.map(({ id }) => id));
        // Dedupes: a live event may bring the stored message before the request is answered.
        const isStored = ({ id, community_member, body: stored }: AgentChatMessage) =>
          id > lastId && Boolean(community_member) && isSameBody({ body: stored?.body }, outgoing);
        return addRecord([messages], placeholder, isStored);
      },
      onSuccess() {
        void apiClient.invalidateQueries(messages);
        void apiClient.invalidateQueries([AGENT_CHAT_KEY, communityId, chatId]);
      },
      refusal: false,
    },
  );
}

/** The server knows who writes: it takes the same record as a room, with these two empty. */
export const mountAgentChatRequestBody = (
  chatParticipantId: string,
  html: string,
  attachments: string[],
): string =>
  JSON.stringify({
    chat_room_participant_id: chatParticipantId,
    attachments,
    body: { body: convertHtmlToTipTapContent(html) },
  });
