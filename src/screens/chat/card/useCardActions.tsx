import { useNavigation } from '@react-navigation/native';
import { setStringAsync } from 'expo-clipboard';
import type { RefObject } from 'react';

import { EditIcon } from '@/components/icons/EditIcon';
import { ReplyInThreadIcon } from '@/components/icons/ReplyInThreadIcon';
import { useHaptics } from '@/components/sheets/useHaptics';
import { useToggleBookmark } from '@/data/bookmarks/useToggleBookmark';
import { useDeleteChatRoomMessage } from '@/data/chat/deletion';
import { usePinMessage } from '@/data/chat/pins';
import type { ChatRoom, ChatRoomMessage } from '@/data/chat/records';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';
import type { EditorHandle } from '@/richText/composer/editorTypes';

import type { MessageActionOption } from '../actions/MessageActions';
import { useMessageActions } from '../actions/MessageActionsProvider';
import type { ReactionHandlers } from './ReactionsBar';
import { isBookmarked, isPinned, isStored, type ShownMessage } from './shownMessage';

export type CardActionProps = ReactionHandlers & {
  chatMessage: ShownMessage;
  /** Only its pinned message is read. */
  chatDetails?: ChatRoom;
  /** False where the thread is shown already. */
  allowReplyInThread?: boolean;
  isMember?: boolean;
  roomName?: string;
  /** The composer, whose keyboard closes before the sheet opens. */
  inputRef?: RefObject<EditorHandle | null>;
  handleEditChatMessage?: (edit: { chatMessage: ChatRoomMessage }) => void;
  shouldEnableBookmarks?: boolean;
};

/** What a member can do with a message. Nothing happens with one that is still being sent. */
export function useCardActions({
  chatMessage,
  chatDetails,
  allowReplyInThread = true,
  isMember,
  roomName,
  inputRef,
  handleEditChatMessage,
  onPressReaction,
  shouldEnableBookmarks = true,
}: CardActionProps) {
  const message = isStored(chatMessage) ? chatMessage : undefined;
  const chatRoomUuid = message?.chat_room_uuid ?? '';

  const navigation = useNavigation();
  const haptics = useHaptics();
  const { currentCommunityMember, isAdmin } = useCommunityMemberContext();
  const { openMessageActionsWithConfig } = useMessageActions();
  const { pinMessage, unpinMessage } = usePinMessage();
  const { deleteChatMessage } = useDeleteChatRoomMessage({
    chatRoomUuid,
    messageId: message?.id ?? 0,
  });
  const { toggleBookmark } = useToggleBookmark({ bookmarkType: 'message', chatRoomUuid });

  const goToChatThread = () => {
    if (!message) return;
    inputRef?.current?.blurContentEditor();
    navigation.navigate('ChatThreadScreen', {
      message,
      roomName: roomName || message.sender?.name || '',
      isMember,
    });
  };

  const handleOpenMessageActions = () => {
    if (!message) return;
    const isOwn = message.sender?.user_public_uid === currentCommunityMember?.public_uid;
    const isMessagePinned = isPinned(message, chatDetails);

    const edit: MessageActionOption = {
      label: t('chatThread.edit'),
      icon: <EditIcon />,
      onPress() {
        handleEditChatMessage?.({ chatMessage: message });
        close?.();
      },
    };
    const reply: MessageActionOption = {
      label: t('chatThread.replyInThread'),
      icon: <ReplyInThreadIcon />,
      // The sheet closes for the other screen.
      onPress: goToChatThread,
    };

    const text = message.rich_text_body?.kovalo_ios_fallback_text ?? '';
    const close: (() => void) | undefined = openMessageActionsWithConfig?.({
      text,
      repliesCount: message.replies_count ?? 0,
      canDelete: isOwn || isAdmin,
      isBookmarked: isBookmarked(message),
      isPinned: isMessagePinned,
      shouldEnableBookmarks,
      shouldShowReactionBar: Boolean(
        onPressReaction && currentCommunityMember?.features?.chat_reactions_enabled,
      ),
      options: [...(isOwn ? [edit] : []), ...(allowReplyInThread ? [reply] : [])],

      onPressCopy: () =>
        void setStringAsync(text)
          .catch(() => {})
          .finally(close),
      // The sheet was closed before the member was asked whether to delete the message.
      onPressDelete: () => void deleteChatMessage().catch(() => {}),
      onPressEmoji(emoji) {
        onPressReaction?.({ chatMessage: message, emoji, hasReacted: false });
        close?.();
      },
      toggleBookmark() {
        haptics.rigid();
        void toggleBookmark(message);
        close?.();
      },
      togglePinMessage() {
        const request = isMessagePinned
          ? unpinMessage({ chatRoomUuid })
          : pinMessage({ chatRoomUuid, chatMessage: message });
        const finish = () => {
          showToast(t(isMessagePinned ? 'chatThread.unpinnedSuccess' : 'chatThread.pinnedSuccess'));
          close?.();
        };
        void request.then(finish, () => {});
      },
    });
  };

  return { goToChatThread, handleOpenMessageActions };
}
