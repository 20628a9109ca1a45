import { getReactions } from '@/data/chat/reactions';
import type { ListedMessage } from '@/data/chat/useRoomMessages';

const LONGEST_PAUSE_MS = 10 * 60 * 1000;

/** Messages that a member writes in one go share the name and picture above the first. */
export const continuesMessage = (message: ListedMessage, above: ListedMessage, pause: number) =>
  pause <= LONGEST_PAUSE_MS &&
  message.sender?.id === above.sender?.id &&
  !message.replies_count &&
  !above.replies_count &&
  !getReactions(above).some(({ count }) => count > 0);
