import { DeleteIcon } from '@/components/icons/DeleteIcon';
import { LeaveIcon } from '@/components/icons/LeaveIcon';
import { MarkUnreadIcon } from '@/components/icons/MarkUnreadIcon';
import { MuteIcon } from '@/components/icons/MuteIcon';
import { UnmuteIcon } from '@/components/icons/UnmuteIcon';
import { useAskFirst } from '@/components/sheets/useAskFirst';
import { useHaptics } from '@/components/sheets/useHaptics';
import { useTheme } from '@/components/theme/useTheme';
import { Headline } from '@/components/typography/Headline';
import { useDeleteAgentChat } from '@/data/agents/mutations';
import { isGroupRoom } from '@/data/chat/participants';
import type { ChatRoom } from '@/data/chat/records';
import { useMarkMessageAsUnread, useMuteChatRoom } from '@/data/chat/roomMutations';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';

import { ActionItem } from './ActionItem';
import { getMuteLabel } from './getMuteLabel';
import { useAskToLeave } from './useAskToLeave';

type ChatRoomActionsProps = { room: ChatRoom; onClose: () => void };

/** What the member may do with the chat. A request that fails says so and leaves the sheet open. */
export function ChatRoomActions({ room, onClose }: ChatRoomActionsProps) {
  const { messaging } = useTheme();
  const { deleteAgentChat } = useDeleteAgentChat();
  const leave = useAskToLeave(room, onClose);
  const askFirst = useAskFirst();
  const isAgentChat = Boolean(room.community_bot_profile);

  const deleteChat = () =>
    askFirst(
      { title: t('chat.deleteChatConfirmation'), action: t('chat.deleteChat') },
      () =>
        void deleteAgentChat({ chatId: room.id }).then(() => {
          showToast(t('chat.deleteChatConfirmed'));
          onClose();
        }, ignore),
    );

  return (
    <>
      {!isAgentChat && <MuteItem room={room} onClose={onClose} />}
      {!isAgentChat && <MarkUnreadItem room={room} onClose={onClose} />}
      {isGroupRoom(room) && (
        <ActionItem onPress={() => void leave()}>
          <LeaveIcon stroke={messaging.red} />
          <Headline type="semibold" color={messaging.red}>
            {t('chatRoom.leaveChat')}
          </Headline>
        </ActionItem>
      )}
      {isAgentChat && (
        <ActionItem onPress={deleteChat}>
          <DeleteIcon size={20} color={messaging.red} />
          <Headline type="semibold" color={messaging.red}>
            {t('chat.deleteChat')}
          </Headline>
        </ActionItem>
      )}
    </>
  );
}

/** The hook has told the member already. */
const ignore = () => {};

function MuteItem({ room, onClose }: ChatRoomActionsProps) {
  const { labels } = useTheme();
  const isMuted = room.current_participant?.muted === true;
  const { muteChatRoom } = useMuteChatRoom({
    chatParticipantId: room.current_participant?.id ?? 0,
    chatRoomUuid: room.uuid,
  });
  const Icon = isMuted ? UnmuteIcon : MuteIcon;

  const toggle = () =>
    muteChatRoom({ body: { muted: !isMuted } }).then(() => {
      showToast(t(isMuted ? 'chatRoom.unmuteRoomConfirmed' : 'chatRoom.muteRoomConfirmed'));
      onClose();
    }, ignore);

  return (
    <ActionItem onPress={() => void toggle()}>
      <Icon stroke={labels.tertiary} />
      <Headline type="semibold">{getMuteLabel(room, isMuted)}</Headline>
    </ActionItem>
  );
}

/** Only for a chat whose last word is another's and has been read. */
function MarkUnreadItem({ room, onClose }: ChatRoomActionsProps) {
  const { labels } = useTheme();
  const haptics = useHaptics();
  const { currentCommunityMember } = useCommunityMemberContext();
  const { markAsUnread } = useMarkMessageAsUnread({
    uuid: room.last_message?.chat_room_uuid || room.uuid,
  });
  const lastWriterId = room.last_message?.sender?.community_member_id;
  const isOwn = lastWriterId === currentCommunityMember?.id;
  if (!room.last_message || isOwn || room.unread_messages_count > 0) return null;

  const markUnread = () => {
    onClose();
    return markAsUnread().then(() => {
      haptics.rigid();
      showToast(t('chatRoom.markUnreadConfirmed'));
    }, ignore);
  };

  return (
    <ActionItem onPress={() => void markUnread()}>
      <MarkUnreadIcon color={labels.tertiary} />
      <Headline type="semibold">{t('chatRoom.markUnread')}</Headline>
    </ActionItem>
  );
}
