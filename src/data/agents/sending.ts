import { createOnce, inList } from '@/api/createOnce';
import { addRecord } from '@/api/query/addAndRemoveRecord';
import apiClient from '@/api/query/apiClient';
import { flattenPages, type PagedQueryData, type PagedResponse } from '@/api/query/paging';
import { useMutation } from '@/api/query/useMutation';
import { alertRefusal } from '@/api/sayRefusal';
import { getAgentChatMessagesUrl, getSendAgentChatMessageUrl } from '@/api/urls/agentChats';
import type { AgentChatMessage } from '@/data/chat/records';
import { convertHtmlToTipTapContent } from '@/data/richText/convertHtmlToTipTapContent';
import { getPlainText, isSameBody } from '@/data/richText/plainText';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { useCommunityId } from '@/data/session/useCommunityId';

type CachedMessages = PagedQueryData<PagedResponse<AgentChatMessage>>;

type Options = { chatId: number; onSuccess?: (message: AgentChatMessage) => void };

/** The member's message shows at once, and leaves the chat again when it can't be sent. */
export function useSendAgentChatMessage({ chatId, onSuccess }: Options) {
  const communityId = useCommunityId();
  const { currentCommunityMember: member } = useCommunityMemberContext();
  const messages = ['get-agent-chat-messages', communityId, chatId];

  return useMutation(
    /** `body` is the composer's HTML. */
    ({ body }: { body: string }) =>
      createOnce<AgentChatMessage>(
        {
          url: getSendAgentChatMessageUrl({ communityId, chatId }),
          body: mountAgentChatRequestBody('', body, []),
        },
        inList(
          getAgentChatMessagesUrl({ communityId, chatId }),
          (message) =>
            message.community_member && isSameBody(message.body, convertHtmlToTipTapContent(body)),
        ),
      ),
    {
      scope: () => `send-agent-message-${chatId}`,
      optimistic({ body }) {
        const now = new Date();
        const placeholder: AgentChatMessage = {
          id: -now.getTime(),
          body: { body: convertHtmlToTipTapContent(body) },
          community_member: { name: member?.name ?? '', avatar_url: member?.avatar_url },
          created_at: now.toISOString(),
        };
        const text = getPlainText(placeholder.body.body);
        const known = flattenPages(apiClient.getQueryData<CachedMessages>(messages));
        const lastId = Math.max(0, ...known.map(({ id }) => id));
        // The live line may bring the stored message before the request is answered.
        const isStored = ({ id, community_member, body: stored }: AgentChatMessage) =>
          id > lastId && Boolean(community_member) && getPlainText(stored?.body) === text;
        return addRecord([messages], placeholder, isStored);
      },
      onSuccess(message) {
        onSuccess?.(message);
        void apiClient.invalidateQueries(messages);
        void apiClient.invalidateQueries(['get-agent-chat-details', communityId, chatId]);
      },
      refusal: false,
      onError: (error) => alertRefusal(error, 'errors.unableToSendMessage'),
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
