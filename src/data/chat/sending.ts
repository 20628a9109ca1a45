import { ask } from '@/api/ask';
import type { IsAnswer } from '@/api/isAnswer';
import { getRoomIdentifier } from '@/api/live/frames';
import { isHeard } from '@/api/live/listen';
import apiClient from '@/api/query/apiClient';
import { useMutate } from '@/api/query/useMutation';
import { getMessageDetailsUrl, getSendMessageWithRichTextUrl } from '@/api/urls/chat';
import { convertHtmlToTipTapContent } from '@/data/richText/convertHtmlToTipTapContent';
import { useCommunityId } from '@/data/session/useCommunityId';
import { getSignedIds } from '@/data/uploads/getSignedIds';
import { getChatPlace } from '@/data/writing/places';
import type { Outgoing } from '@/data/writing/records';
import { sendOnce } from '@/data/writing/sendOnce';

import { ROOMS_KEY } from './keys';
import { getAllMessagesKey } from './messageKeys';
import { type ChatRoomDetails, useGetChatRoomDetails } from './messageQueries';
import { showNewMessage } from './newMessages';
import { getSender, noteAnswered } from './pendingMessages';
import { mountTipTapRequestBody } from './requestBody';
import { useFindSentMessage } from './useFindSentMessage';

const isRoom: IsAnswer<ChatRoomDetails> = ({ chat_room }) => Boolean(chat_room);

type Place = { chatRoomUuid: string; parentMessageId?: number };

/**
 * Sends messages to a room or thread, one after another, so that they arrive in order. The promise
 * fails when a message wasn't taken.
 */
export function useSendChatMessageWithRichText({ chatRoomUuid, parentMessageId }: Place) {
  const communityId = useCommunityId();
  const { data: room, refetch } = useGetChatRoomDetails({ chatRoomUuid, isEnabled: false });
  const list = { communityId, chatRoomUuid, parentMessageId };
  const find = useFindSentMessage(list);

  return useMutate(
    async (outgoing: Outgoing) => {
      const sender =
        getSender(room) ??
        getSender((await refetch()).data?.chat_room) ??
        // The screen's own request ends with it.
        getSender((await ask(getMessageDetailsUrl(list), isRoom)).chat_room);
      if (!sender) throw new Error('The member has no place in the room');
      const { text, files } = outgoing;
      const request = {
        url: getSendMessageWithRichTextUrl(list),
        body: mountTipTapRequestBody({
          parentMessageId,
          chatParticipantId: String(sender.id),
          body: convertHtmlToTipTapContent(text),
          attachments: getSignedIds(files),
        }),
        failure: 'errors.unableToSendMessage' as const,
      };
      return sendOnce(outgoing, request, find);
    },
    {
      scope: () => `send-message-${getChatPlace(chatRoomUuid, parentMessageId)}`,
      onSuccess(message, outgoing) {
        noteAnswered(message.id, outgoing);
        showNewMessage(communityId, message);
        void apiClient.invalidateQueries([ROOMS_KEY, communityId]);
        // Without the live connection, nothing has reported what others wrote before this message.
        if (!isHeard(getRoomIdentifier(chatRoomUuid))) {
          void apiClient.invalidateQueries(getAllMessagesKey(communityId, chatRoomUuid));
        }
      },
      onError: (error) => console.error('error sending message', error.message),
    },
  );
}
