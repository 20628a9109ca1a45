import { fetchRequest } from '@/api/fetchRequest';
import { unlessStored } from '@/api/lostAnswer';
import apiClient from '@/api/query/apiClient';
import { patchRecord } from '@/api/query/patchRecord';
import { useMutate } from '@/api/query/useMutation';
import { getEditChatRoomMessageUrl } from '@/api/urls/chat';
import { convertHtmlToShownContent } from '@/data/richText/convertHtmlToTipTapContent';
import { getPlainText } from '@/data/richText/plainText';
import { useCommunityId } from '@/data/session/useCommunityId';
import type { Outgoing } from '@/data/writing/records';

import { keepFormat } from './keepFormat';
import { ROOMS_KEY } from './keys';
import { getAllMessagesKey, getChatRoomDetailsKey, getMessagePlaces } from './messageKeys';
import type { ChatRoomMessage } from './records';
import { mountTipTapRequestBody } from './requestBody';
import { useFindSentMessage } from './useFindSentMessage';

type Edit = {
  message: ChatRoomMessage;
  chatParticipantId: number | string;
  outgoing: Outgoing;
};

/** Optimistic update: the new text shows at once in all cached lists. */
export function useEditChatRoomMessage(place: { chatRoomUuid: string; parentMessageId?: number }) {
  const { chatRoomUuid } = place;
  const find = useFindSentMessage(place);
  const communityId = useCommunityId();
  const lists = getAllMessagesKey(communityId, chatRoomUuid);
  return useMutate(
    ({ message, chatParticipantId, outgoing }: Edit) =>
      unlessStored<unknown>(
        () =>
          fetchRequest(
            getEditChatRoomMessageUrl({ communityId, chatRoomUuid, messageId: message.id }),
            {
              method: 'PATCH',
              isSilent: true,
              failure: 'errors.unableToSendMessage',
              body: mountTipTapRequestBody({
                parentMessageId: message.parent_message_id ?? undefined,
                chatParticipantId,
                body: keepFormat(outgoing),
                attachments:
                  message.rich_text_body?.attachments?.map(({ signed_id }) => signed_id) ?? [],
              }),
            },
            true,
          ),
        () => find(outgoing),
      ),
    {
      scope: ({ message }) => `edit-message-${message.id}`,
      optimistic({ message, outgoing }) {
        const body = keepFormat(outgoing);
        const text = getPlainText(convertHtmlToShownContent(outgoing.text));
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
      onSuccess() {
        void apiClient.invalidateQueries(getChatRoomDetailsKey(communityId, chatRoomUuid));
        void apiClient.invalidateQueries(lists);
        void apiClient.invalidateQueries([ROOMS_KEY, communityId]);
      },
    },
  );
}
