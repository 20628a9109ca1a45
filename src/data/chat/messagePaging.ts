import {
  flattenPages,
  withoutRepeats,
  type CursorPagedResponse,
  type PagedQueryData,
} from '@/api/query/paging';

import { compareMessages } from './messageOrder';
import type { ChatRoomMessage } from './records';

export type MessagePage = CursorPagedResponse<ChatRoomMessage> & {
  /** Ours: the newest message from before the live line was cut. Some may be missing after it. */
  unbrokenTo?: number;
};
export type CachedMessages = PagedQueryData<MessagePage>;

type Page = Partial<MessagePage> | undefined;

const getOlderAnchor = (page: Page) => (page?.has_previous_page && page.first_id) || undefined;
const getNewerAnchor = (page: Page) => (page?.has_next_page && page.last_id) || undefined;

/** Paging of a room: next pages hold older messages, previous pages newer ones. */
export const roomPaging = {
  getNextPageParam: (lastPage: MessagePage) => getOlderAnchor(lastPage),
  getPreviousPageParam: (firstPage: MessagePage) => getNewerAnchor(firstPage),
};

/**
 * Paging of a thread, which may be opened at its oldest or its newest message. A page holds
 * messages on both sides of its anchor, so only the first page tells the direction: following the
 * others would load the same pages for ever.
 */
export const threadPaging = {
  getNextPageParam: (lastPage: MessagePage, [firstPage]: MessagePage[]) =>
    firstPage?.has_previous_page ? getOlderAnchor(lastPage) : getNewerAnchor(lastPage),
  getPreviousPageParam: roomPaging.getPreviousPageParam,
};

/** A refetch asks for the first page alone: all of them would be too much with every new message. */
export const REFETCHED_PAGES = 1;

/** In place of an anchor. (The library takes an absent one for the anchor of the first opening.) */
const NEWEST = null;

/** A list out of sight isn't fetched after a gap, but live events go on adding to it. */
export function noteGap(held: CachedMessages | undefined): CachedMessages | undefined {
  const [first, ...others] = held?.pages ?? [];
  if (!held || !first) return held;
  const unbrokenTo = Math.max(0, ...flattenPages(held).map(({ id }) => id));
  return { ...held, pages: [{ unbrokenTo, ...first }, ...others] };
}

/** Merges an answer, one more page or the first page refetched, into the cached list. */
export function joinHeldPages(held: CachedMessages | undefined, answer: CachedMessages) {
  const joined = held && answer.pages.length === 1 ? joinPages(held, answer) : answer;
  const [, ...laterParams] = joined.pageParams;
  // Once the list reaches the newest messages, a refetch asks for those.
  return joined.pages[0]?.has_next_page
    ? joined
    : { ...joined, pageParams: [NEWEST, ...laterParams] };
}

/** The cached list itself passes here, too, when an event has changed it. */
const hasGapBefore = ({ id }: ChatRoomMessage, held: CachedMessages, { unbrokenTo }: MessagePage) =>
  unbrokenTo === undefined && id > (held.pages[0]?.unbrokenTo ?? id);

function joinPages(held: CachedMessages, answer: CachedMessages): CachedMessages {
  const first = answer.pages[0]!;
  // The list was opened at an older message: only its first page is replaced.
  if (first.has_next_page) return { ...held, pages: [first, ...held.pages.slice(1)] };

  const messages = withoutRepeats(flattenPages(held));
  const edge = messages.find(({ id }) => id === first.first_id);
  // There is a gap between the refetched page and the cached messages, so the cached ones are
  // dropped: nobody would notice what is missing in between.
  if (!edge || hasGapBefore(edge, held, first)) return answer;
  const older = messages.filter((message) => compareMessages(message, edge) < 0);
  if (older.length === 0) return answer;
  return {
    pages: [first, { ...held.pages.at(-1)!, records: older }],
    pageParams: [NEWEST, first.first_id],
  };
}
