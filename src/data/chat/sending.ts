import { ask, createOnce, type Find } from '@/api/createOnce';
import { getRoomIdentifier } from '@/api/live/frames';
import { isHeard } from '@/api/live/listen';
import apiClient from '@/api/query/apiClient';
import { flattenPages } from '@/api/query/paging';
import { useMutate } from '@/api/query/useMutation';
import { alertRefusal } from '@/api/sayRefusal';
import { getChatRoomMessages, getSendMessageWithRichTextUrl } from '@/api/urls/chat';
import { convertHtmlToTipTapContent } from '@/data/richText/convertHtmlToTipTapContent';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { useCommunityId } from '@/data/session/useCommunityId';

import { getAllMessagesKey } from './messageKeys';
import type { MessagePage } from './messagePaging';
import { useGetChatRoomDetails } from './messageQueries';
import { getNewestId, showNewMessage } from './newMessages';
import {
  findStored,
  generatePendingMessage,
  getSendingKey,
  getSendingPlace,
  noteAnswered,
  type Sending,
} from './pendingMessages';
import type { ChatRoom, ChatRoomMessage, ChatRoomParticipant } from './records';
import { mountTipTapRequestBody } from './requestBody';

type Place = { chatRoomUuid: string; parentMessageId?: number };

/** In a chat with an agent the room has a profile in place of the member. */
const getSender = (room: ChatRoom | undefined) =>
  (room?.community_bot_profile as ChatRoomParticipant | null | undefined) ??
  room?.current_participant;

const lookForStored =
  (list: Place & { communityId: number }, sending: Sending): Find<ChatRoomMessage> =>
  async (isNew, isRepeated) => {
    const page = await ask<MessagePage>(getChatRoomMessages(list));
    const messages = flattenPages({ pages: [page] });
    // The list may not have been there, or hold by now what an earlier try has brought.
    return isRepeated || sending.lastId === undefined
      ? findStored([{ ...sending, lastId: 0 }], messages.filter(isNew))[0]
      : findStored([sending], messages)[0];
  };

/**
 * Sends messages to a room or thread, one after another, so that they arrive in their order. The
 * list shows each from the start; the promise fails when a message wasn't taken.
 */
export function useSendChatMessageWithRichText({ chatRoomUuid, parentMessageId }: Place) {
  const communityId = useCommunityId();
  const { currentCommunityMember: member } = useCommunityMemberContext();
  const { data: room, refetch } = useGetChatRoomDetails({ chatRoomUuid, isEnabled: false });
  const list = { communityId, chatRoomUuid, parentMessageId };

  const mutate = useMutate(
    async (sending: Sending) => {
      const sender = getSender(room) ?? getSender((await refetch()).data?.chat_room);
      if (!sender) throw new Error('The member has no place in the room');
      const body = mountTipTapRequestBody({
        parentMessageId,
        chatParticipantId: String(sender.id),
        body: sending.placeholder.rich_text_body!.body!,
        attachments: sending.attachments,
      });
      return createOnce(
        { url: getSendMessageWithRichTextUrl(list), body, place: getSendingPlace(list) },
        lookForStored(list, sending),
      );
    },
    {
      mutationKey: getSendingKey(list),
      scope: () => getSendingPlace(list),
      onSuccess(message, sending) {
        if (message?.id) {
          noteAnswered(message.id, sending);
          showNewMessage(communityId, message);
        }
        void apiClient.invalidateQueries(['get-messages', communityId]);
        // While the live line is cut, nobody has reported what others wrote before this message.
        if (!isHeard(getRoomIdentifier(chatRoomUuid))) {
          void apiClient.invalidateQueries(getAllMessagesKey(communityId, chatRoomUuid));
        }
      },
      onError(error) {
        console.error('error sending message', error.message);
        alertRefusal(error, 'errors.unableToSendMessage');
      },
    },
  );

  /** `html` is the composer's, `attachments` are the signed ids of its uploads. */
  return ({ html, attachments }: { html: string; attachments: string[] }) =>
    mutate({
      placeholder: generatePendingMessage({
        body: convertHtmlToTipTapContent(html),
        sender: getSender(room) ?? {
          id: 0,
          community_member_id: member?.id ?? 0,
          user_public_uid: member?.public_uid ?? '',
          name: member?.name ?? '',
          avatar_url: member?.avatar_url,
        },
        parentMessageId,
      }),
      attachments,
      lastId: getNewestId(list),
    });
}
