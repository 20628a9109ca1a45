import { leaveWords } from '@/data/writing/moveWords';
import { getChatPlace } from '@/data/writing/places';
import { showAlert } from '@/device/alert/alert';
import { t } from '@/i18n/translate';

/** Takes what is written in a thread whose first message is gone to where the room's messages are written. */
export async function keepThreadReply(chatRoomUuid: string, messageId: number) {
  const place = getChatPlace(chatRoomUuid, messageId);
  if (await leaveWords(place, chatRoomUuid)) {
    showAlert(t('chatThread.deleted'), t('chatThread.replyIsKept'));
  }
}
