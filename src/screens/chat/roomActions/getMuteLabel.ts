import type { ChatRoom } from '@/data/chat/records';
import { t } from '@/i18n/translate';

/** Groups are rooms, two people have a chat. */
export function getMuteLabel(room: ChatRoom, isMuted: boolean): string {
  const isGroup = room.chat_room_participants_count > 2;
  if (isGroup) return t(isMuted ? 'chat.unmuteRoom' : 'chat.muteRoom');
  return t(isMuted ? 'chat.unmute' : 'chat.mute');
}
