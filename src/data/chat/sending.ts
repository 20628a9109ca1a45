import { ask } from '@/api/ask';
import type { IsAnswer } from '@/api/isAnswer';
import { getRoomIdentifier } from '@/api/live/frames';
import { isHeard } from '@/api/live/listen';
import apiClient from '@/api/query/apiClient';
import { useMutate } from '@/api/query/useMutation';
import { alertUnsent } from '@/api/sayRefusal';
import { getMessageDetailsUrl, getSendMessageWithRichTextUrl } from '@/api/urls/chat';
import {
  convertHtmlToShownContent,
  convertHtmlToTipTapContent,
} from '@/data/richText/convertHtmlToTipTapContent';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { useCommunityId } from '@/data/session/useCommunityId';
import { getSignedIds } from '@/data/uploads/getSignedIds';
import type { Outgoing } from '@/data/writing/records';
import { sendOnce } from '@/data/writing/sendOnce';

import { ROOMS_KEY } from './keys';
import { getAllMessagesKey } from './messageKeys';
import { type ChatRoomDetails, useGetChatRoomDetails } from './messageQueries';
import { getNewestId, showNewMessage } from './newMessages';
import {
  generatePendingMessage,
  getSendingKey,
  getSendingPlace,
  noteAnswered,
  type Sending,
} from './pendingMessages';
import type { ChatRoom, ChatRoomParticipant } from './records';
import { mountTipTapRequestBody } from './requestBody';
import { useFindSentMessage } from './useFindSentMessage';

const isRoom: IsAnswer<ChatRoomDetails> = ({ chat_room }) => Boolean(chat_room);

type Place = { chatRoomUuid: string; parentMessageId?: number };

/** In a chat with an agent the room has a profile in place of the member. */
const getSender = (room: ChatRoom | undefined) =>
  (room?.community_bot_profile as ChatRoomParticipant | null | undefined) ??
  room?.current_participant;

/**
 * Sends messages to a room or thread as an optimistic update: each shows from the start. They leave
 * one after another, so that they arrive in order. The promise fails when a message wasn't taken.
 */
export function useSendChatMessageWithRichText({ chatRoomUuid, parentMessageId }: Place) {
  const communityId = useCommunityId();
  const { currentCommunityMember: member } = useCommunityMemberContext();
  const { data: room, refetch } = useGetChatRoomDetails({ chatRoomUuid, isEnabled: false });
  const list = { communityId, chatRoomUuid, parentMessageId };
  const find = useFindSentMessage(list);

  const mutate = useMutate(
    async (sending: Sending) => {
      const sender =
        getSender(room) ??
        getSender((await refetch()).data?.chat_room) ??
        // The screen's own request ends with it.
        getSender((await ask(getMessageDetailsUrl(list), isRoom)).chat_room);
      if (!sender) throw new Error('The member has no place in the room');
      const { text, files } = sending.outgoing;
      const request = {
        url: getSendMessageWithRichTextUrl(list),
        body: mountTipTapRequestBody({
          parentMessageId,
          chatParticipantId: String(sender.id),
          body: convertHtmlToTipTapContent(text),
          attachments: getSignedIds(files),
        }),
      };
      return sendOnce(sending.outgoing, request, find);
    },
    {
      mutationKey: getSendingKey(list),
      scope: () => getSendingPlace(list),
      onSuccess(message, sending) {
        noteAnswered(message.id, sending);
        showNewMessage(communityId, message);
        void apiClient.invalidateQueries([ROOMS_KEY, communityId]);
        // Without the live connection, nothing has reported what others wrote before this message.
        if (!isHeard(getRoomIdentifier(chatRoomUuid))) {
          void apiClient.invalidateQueries(getAllMessagesKey(communityId, chatRoomUuid));
        }
      },
      onError(error) {
        console.error('error sending message', error.message);
        alertUnsent(error, 'errors.unableToSendMessage');
      },
    },
  );

  return (outgoing: Outgoing) =>
    mutate({
      placeholder: generatePendingMessage({
        body: convertHtmlToShownContent(outgoing.text),
        sender: getSender(room) ?? {
          id: 0,
          community_member_id: member?.id ?? 0,
          user_public_uid: member?.public_uid ?? '',
          name: member?.name ?? '',
          avatar_url: member?.avatar_url,
        },
        parentMessageId,
      }),
      outgoing,
      lastId: getNewestId(list),
    });
}
