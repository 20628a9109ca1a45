import { getMessageTimestamp } from '@/data/chat/daySections';
import type { ListedMessage } from '@/data/chat/useRoomMessages';

const LONGEST_PAUSE_MS = 10 * 60 * 1000;

const timeOf = (message: ListedMessage) => Date.parse(getMessageTimestamp(message));

/** Messages that a member writes in one go share the name and picture above the first. */
export const continuesMessage = (message: ListedMessage, above: ListedMessage) =>
  message.sender?.id === above.sender?.id &&
  !message.replies_count &&
  !above.replies_count &&
  !above.reactions?.some(({ count }) => count > 0) &&
  Math.abs(timeOf(message) - timeOf(above)) <= LONGEST_PAUSE_MS;
