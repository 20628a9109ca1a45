import { flattenPages, type CursorPagedResponse, type PagedQueryData } from '@/api/query/paging';

import type { ChatRoomMessage } from './records';

export type MessagePage = CursorPagedResponse<ChatRoomMessage>;
export type CachedMessages = PagedQueryData<MessagePage>;

/** A page that an outage left empty has no anchors. */
type Page = Partial<MessagePage> | undefined;

const getOlderAnchor = (page: Page) => (page?.has_previous_page && page.first_id) || undefined;
const getNewerAnchor = (page: Page) => (page?.has_next_page && page.last_id) || undefined;

/** Of a room: the list grows towards older messages, and towards newer ones before its first page. */
export const roomPaging = {
  getNextPageParam: (lastPage: MessagePage) => getOlderAnchor(lastPage),
  getPreviousPageParam: (firstPage: MessagePage) => getNewerAnchor(firstPage),
};

/**
 * Of a thread, which may begin at either end. Each page holds messages on both sides of its anchor,
 * so only the first one tells the way; turning back would load the same pages for ever.
 */
export const threadPaging = {
  getNextPageParam: (lastPage: MessagePage, [firstPage]: MessagePage[]) =>
    firstPage?.has_previous_page ? getOlderAnchor(lastPage) : getNewerAnchor(lastPage),
  getPreviousPageParam: roomPaging.getPreviousPageParam,
};

/**
 * A refetch asks for as many pages as before, which reach less far back by the messages that came
 * since. The ones at the end stay, or the list would lose what a member reads there. Where more
 * came than the new pages hold, nothing of the old ones may follow: what lies between would be lost.
 */
export function keepOldest(held: CachedMessages | undefined, answer: CachedMessages) {
  const oldestPage = held?.pages.at(-1);
  const lastPage = answer.pages.at(-1);
  const end = getOlderAnchor(lastPage);
  if (!held || !oldestPage || !end || !answer.pages[0]?.has_previous_page) return answer;
  const heldMessages = flattenPages(held);
  const older = heldMessages.filter(({ id }) => id < end);
  if (older.length === 0 || !heldMessages.some(({ id }) => id === end)) return answer;
  return {
    pages: [...answer.pages, { ...oldestPage, records: older }],
    pageParams: [...answer.pageParams, end],
  };
}
