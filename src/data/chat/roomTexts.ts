import { fetchRequest } from '@/api/fetchRequest';
import { getEditChatRoomDetailsUrl, getMessageDetailsUrl } from '@/api/urls/chat';

import type { ChatRoomDetails } from './messageQueries';
import type { ChatRoom } from './records';

/** What all admins of a room may change. */
export const getRoomTexts = (room: ChatRoom | undefined) => ({
  description: room?.chat_room_description ?? '',
  name: room?.chat_room_name ?? '',
});

export type ChatRoomDetailsForm = ReturnType<typeof getRoomTexts>;

/** The platform wants all texts: what isn't changed here goes along as it is there by now. */
export async function saveRoomTexts(
  place: { communityId: number; chatRoomUuid: string },
  changes: Partial<ChatRoomDetailsForm>,
) {
  const { chat_room: room } = await fetchRequest<ChatRoomDetails>(
    getMessageDetailsUrl(place),
    { isAnswer: ({ chat_room }: ChatRoomDetails) => Boolean(chat_room) },
    true,
  );
  const body = JSON.stringify({ ...getRoomTexts(room), ...changes });
  return fetchRequest(getEditChatRoomDetailsUrl(place), { method: 'PATCH', body }, true);
}
