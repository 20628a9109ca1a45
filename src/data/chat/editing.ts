import { fetchRequest } from '@/api/fetchRequest';
import apiClient from '@/api/query/apiClient';
import { patchRecord } from '@/api/query/patchRecord';
import { useMutate } from '@/api/query/useMutation';
import { alertReason } from '@/api/sayRefusal';
import { getEditChatRoomMessageUrl } from '@/api/urls/chat';
import { convertHtmlToTipTapContent } from '@/data/richText/convertHtmlToTipTapContent';
import { getPlainText } from '@/data/richText/plainText';
import { useCommunityId } from '@/data/session/useCommunityId';

import { getAllMessagesKey, getChatRoomDetailsKey, getMessagePlaces } from './messageKeys';
import type { ChatRoomMessage } from './records';
import { mountTipTapRequestBody } from './requestBody';

type Edit = {
  message: ChatRoomMessage;
  chatParticipantId: number | string;
  /** The composer's. */
  html: string;
};

/** Shows an edited message at once, in whatever lists it stands. */
export function useEditChatRoomMessage({ chatRoomUuid }: { chatRoomUuid: string }) {
  const communityId = useCommunityId();
  const lists = getAllMessagesKey(communityId, chatRoomUuid);
  return useMutate(
    ({ message, chatParticipantId, html }: Edit) =>
      fetchRequest(
        getEditChatRoomMessageUrl({ communityId, chatRoomUuid, messageId: message.id }),
        {
          method: 'PATCH',
          body: mountTipTapRequestBody({
            parentMessageId: message.parent_message_id ?? undefined,
            chatParticipantId,
            body: convertHtmlToTipTapContent(html),
            attachments:
              message.rich_text_body?.attachments?.map(({ signed_id }) => signed_id) ?? [],
          }),
        },
        true,
      ),
    {
      scope: ({ message }) => `edit-message-${message.id}`,
      optimistic({ message, html }) {
        const body = convertHtmlToTipTapContent(html);
        const text = getPlainText(body);
        const edited_at = new Date().toISOString();
        return patchRecord<ChatRoomMessage>(
          getMessagePlaces(communityId, chatRoomUuid),
          message.id,
          ({ rich_text_body }) => ({
            edited_at,
            body: text,
            rich_text_body: { ...rich_text_body, body, kovalo_ios_fallback_text: text },
          }),
        );
      },
      refusal: false,
      onError: alertReason,
      onSuccess() {
        void apiClient.invalidateQueries(getChatRoomDetailsKey(communityId, chatRoomUuid));
        void apiClient.invalidateQueries(lists);
        void apiClient.invalidateQueries(['get-messages', communityId]);
      },
    },
  );
}
