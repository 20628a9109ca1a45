import { asList } from '@/api/query/asList';
import type { ChatRoom, ChatRoomMessage, PendingChatMessage } from '@/data/chat/records';

/** A message of the server, or one that is still on its way there and lacks most fields. */
export type ShownMessage = PendingChatMessage | ChatRoomMessage;

/** Nothing can be done yet with a message whose id is the device's own. */
export const isStored = (message: ShownMessage): message is ChatRoomMessage =>
  typeof message.id === 'number';

/** A message that consists of files comes with an empty paragraph as its text. */
export function isBlank({ rich_text_body }: ShownMessage): boolean {
  const blocks = asList(rich_text_body?.body?.content);
  const nodes = asList(blocks[0]?.content);
  const text: unknown = nodes[0]?.text;
  return (
    blocks.length === 1 &&
    blocks[0]?.type === 'paragraph' &&
    nodes.length === 1 &&
    typeof text === 'string' &&
    text.trim() === ''
  );
}

/** A message right below another of its sender repeats neither the name nor the picture. */
export const isContinued = (message: ShownMessage, shouldGroupMessage: boolean) =>
  shouldGroupMessage && !isBookmarked(message);

/** On its own: the banner of a bookmarked message would part it from its sender. */
export const isBookmarked = (message: ShownMessage) =>
  isStored(message) && Boolean(message.bookmark_id);

export const isPinned = (message: ShownMessage, room?: ChatRoom) =>
  room?.pinned_message?.id === message.id;
