import { useNavigation } from '@react-navigation/native';

import { useEditChatRoomMessage } from '@/data/chat/editing';
import { useGetChatRoomDetails } from '@/data/chat/messageQueries';
import { useChatReactionsApi } from '@/data/chat/reactions';
import type { ChatRoomMessage } from '@/data/chat/records';
import { useSendChatMessageWithRichText } from '@/data/chat/sending';
import { useFindSentMessage } from '@/data/chat/useFindSentMessage';
import type { Outgoing } from '@/data/writing/records';

type Options = { chatRoomUuid: string; isEnabled?: boolean; parentMessageId?: number };

type Reaction = { chatMessage: ChatRoomMessage; emoji: string };

/** What a member does in a room, or with `parentMessageId` in one of its threads. */
export function useChatRoom({ chatRoomUuid, isEnabled, parentMessageId }: Options) {
  const navigation = useNavigation();
  const {
    data: chatDetails,
    isLoading,
    isRefused,
  } = useGetChatRoomDetails({ chatRoomUuid, isEnabled });
  const sendMessage = useSendChatMessageWithRichText({ chatRoomUuid, parentMessageId });
  const editChatMessage = useEditChatRoomMessage({ chatRoomUuid, parentMessageId });
  const reactions = useChatReactionsApi({ chatRoomUuid, parentMessageId });
  const findSentMessage = useFindSentMessage({ chatRoomUuid, parentMessageId });

  return {
    chatDetails,
    isLoading,
    isRefused,
    findSentMessage,

    /** Sends a new message, or the new text of one. Fails when it wasn't taken. */
    async handleSendNewMessage(outgoing: Outgoing) {
      const message = outgoing.edits?.message;
      if (!message) return sendMessage(outgoing);
      const participantId = message.chat_room_participant_id;
      await editChatMessage({
        message,
        chatParticipantId: parentMessageId
          ? participantId
          : String(chatDetails?.current_participant?.id ?? participantId),
        outgoing,
      });
      return null;
    },

    onPressReaction({ chatMessage, emoji, hasReacted }: Reaction & { hasReacted: boolean }) {
      const change = hasReacted ? reactions.removeReactionToMessage : reactions.reactToMessage;
      change({ chatRoomMessageId: chatMessage.id, emoji }).catch(() => {
        // The member was told, and sees the reaction as it was.
      });
    },

    onLongPressReaction: ({ chatMessage, emoji }: Reaction) =>
      navigation.navigate('ChatMessageReactionsScreen', { messageId: chatMessage.id, emoji }),
  };
}

export type ChatRoomActions = ReturnType<typeof useChatRoom>;
