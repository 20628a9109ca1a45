import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useEditChatRoomMessage } from '@/data/chat/editing';
import { useGetChatRoomDetails } from '@/data/chat/messageQueries';
import { useChatReactionsApi } from '@/data/chat/reactions';
import type { ChatRoomMessage } from '@/data/chat/records';
import { useSendChatMessageWithRichText } from '@/data/chat/sending';
import { useFindSentMessage } from '@/data/chat/useFindSentMessage';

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
  const editChatMessage = useEditChatRoomMessage({ chatRoomUuid });
  const reactions = useChatReactionsApi({ chatRoomUuid, parentMessageId });
  const findSentMessage = useFindSentMessage({ chatRoomUuid, parentMessageId });
  const [chatMessageToEdit, setChatMessageToEdit] = useState<ChatRoomMessage>();

  return {
    chatDetails,
    isLoading,
    isRefused,
    chatMessageToEdit,
    setChatMessageToEdit,
    findSentMessage,

    /** `body` is the composer's HTML, `sgids` are the signed ids of its uploads. */
    handleSendNewMessage: ({ body, sgids }: { body: string; sgids: string[] }) =>
      sendMessage({ html: body, attachments: sgids }),

    /** Ends the editing; fails when the new text wasn't taken. */
    async editChatMessage({ body }: { body: string }) {
      if (!chatMessageToEdit) return;
      setChatMessageToEdit(undefined);
      const participantId = chatMessageToEdit.chat_room_participant_id;
      await editChatMessage({
        message: chatMessageToEdit,
        chatParticipantId: parentMessageId
          ? participantId
          : String(chatDetails?.current_participant?.id ?? participantId),
        html: body,
      });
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
