import { ask } from '@/api/ask';
import { fetchRequest } from '@/api/fetchRequest';
import { unlessStored } from '@/api/lostAnswer';
import { RefusedError } from '@/api/RefusedError';
import { getEditChatRoomDetailsUrl, getMessageDetailsUrl } from '@/api/urls/chat';

import type { ChatRoomDetails } from './messageQueries';
import type { ChatRoom } from './records';

type RoomPlace = { communityId: number; chatRoomUuid: string };

/** What all admins of a room may change. */
export const getRoomTexts = (room: ChatRoom | undefined) => ({
  description: room?.chat_room_description ?? '',
  name: room?.chat_room_name ?? '',
});

export type ChatRoomDetailsForm = ReturnType<typeof getRoomTexts>;

const hasRoom = ({ chat_room: room }: ChatRoomDetails) => Boolean(room);

/** Gives the room if it has these texts. */
export async function findRoomWith(place: RoomPlace, texts: object) {
  const { chat_room: room } = await ask<ChatRoomDetails>(getMessageDetailsUrl(place), hasRoom);
  const stored = new Map<string, unknown>(Object.entries(getRoomTexts(room)));
  return Object.entries(texts).every(([name, text]) => stored.get(name) === text)
    ? room
    : undefined;
}

/** Somebody else has written what the member is about to replace without having seen it. */
export class ChangedMeanwhileError extends RefusedError {
  constructor(readonly stored: ChatRoomDetailsForm) {
    super();
  }
}

export type RoomTextChanges = {
  body: Partial<ChatRoomDetailsForm>;
  hasClashes?: (stored: ChatRoomDetailsForm) => boolean;
};

/** The platform wants all texts: what isn't changed here goes along as it is there by now. */
export async function saveRoomTexts(place: RoomPlace, { body, hasClashes }: RoomTextChanges) {
  const { chat_room: room } = await fetchRequest<ChatRoomDetails>(
    getMessageDetailsUrl(place),
    { isAnswer: hasRoom },
    true,
  );
  const stored = getRoomTexts(room);
  const texts = { ...stored, ...body };
  if (hasClashes?.(stored)) throw new ChangedMeanwhileError(stored);
  const request = { method: 'PATCH', body: JSON.stringify(texts) };
  return unlessStored<unknown>(
    () => fetchRequest(getEditChatRoomDetailsUrl(place), request, true),
    () => findRoomWith(place, texts),
  );
}
