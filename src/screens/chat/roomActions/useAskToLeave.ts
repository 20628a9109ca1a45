import { useAskFirst } from '@/components/sheets/useAskFirst';
import { useCustomActionSheet } from '@/components/sheets/useCustomActionSheet';
import { useNoteScreen } from '@/components/sheets/useNoteScreen';
import { isOnlyModerator } from '@/data/chat/participants';
import type { ChatRoom } from '@/data/chat/records';
import { useLeaveChatRoom } from '@/data/chat/roomMutations';
import { useCommunityId } from '@/data/session/useCommunityId';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';

/** Asks whether to leave the room, unless that would leave it without a moderator. */
export function useAskToLeave(room: ChatRoom, onLeft: () => void) {
  const communityId = useCommunityId();
  const askFirst = useAskFirst();
  const { showActionSheet } = useCustomActionSheet();
  const noteScreen = useNoteScreen();
  const { leaveChatRoom } = useLeaveChatRoom();

  const leave = async () => {
    await leaveChatRoom({
      chatParticipantId: room.current_participant?.id ?? 0,
      chatRoomUuid: room.uuid,
    });
    showToast(t('chatRoom.leaveChatConfirmed'));
    onLeft();
  };

  const ask = (mayLeave: boolean) => {
    if (mayLeave) {
      const title = t('chatRoom.leaveChatConfirmation');
      // The mutation tells the member of a refusal.
      const act = () => void leave().catch(() => {});
      // The list may have moved just before the chat was held.
      const message = room.chat_room_name;
      return askFirst({ title, message, action: t('chatRoom.leaveChatOptions.leave') }, act);
    }
    const title = t('chatRoom.leaveChatConfirmationModerator');
    showActionSheet({ title, options: [t('common.cancel')], cancelButtonIndex: 0 }, () => {});
  };

  return () => {
    const isStillThere = noteScreen();
    return isOnlyModerator(communityId, room).then(
      (isOnly) => isStillThere() && ask(!isOnly),
      ({ message }: Error) => showToast(message),
    );
  };
}
