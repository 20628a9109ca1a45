import { isGroupRoom } from '@/data/chat/participants';
import type { ChatRoom } from '@/data/chat/records';
import { t } from '@/i18n/translate';

/** A group is called a room, two people have a chat. */
export function getMuteLabel(room: ChatRoom, isMuted: boolean): string {
  if (isGroupRoom(room)) return t(isMuted ? 'chat.unmuteRoom' : 'chat.muteRoom');
  return t(isMuted ? 'chat.unmute' : 'chat.mute');
}
