import { getReactions } from '@/data/chat/reactions';
import type { ListedMessage } from '@/data/chat/useRoomMessages';

type Sender = ListedMessage['sender'];

const LONGEST_PAUSE_MS = 10 * 60 * 1000;

/** Those who have left a room may all come with the id 0, which doesn't tell them apart. */
const isSameSender = (one?: Sender | null, other?: Sender | null) =>
  Boolean(one?.id) && one?.id === other?.id;

/** Messages that a member writes in one go share the name and picture above the first. */
export const continuesMessage = (message: ListedMessage, above: ListedMessage, pause: number) =>
  pause <= LONGEST_PAUSE_MS &&
  isSameSender(message.sender, above.sender) &&
  !message.replies_count &&
  !above.replies_count &&
  !getReactions(above).some(({ count }) => count > 0);
