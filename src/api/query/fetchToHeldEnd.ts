import type { QueryState } from '@tanstack/react-query';

import { settleWithin } from '@/utils/settleWithin';

import {
  flattenPages,
  nextPage,
  withoutRepeats,
  type PagedQueryData,
  type PagedResponse,
} from './paging';

type HeldList<T> = QueryState<PagedQueryData<PagedResponse<T>>>;

/** In entries. After more new ones the list begins anew, or it would grow with each refetch. */
const LARGEST_SHIFT = 100;

/** A line may swallow the request for another page, and what is new would wait for it. */
const LONGEST_WAIT_MS = 5000;

/**
 * Fetches a page of a list. New entries push others off the last one, where somebody may be reading
 * them, so a refetch follows these onto the next pages.
 */
export async function fetchToHeldEnd<T extends { id?: unknown }>(
  getHeld: () => HeldList<T> | undefined,
  page: number,
  fetchPage: (page: number) => Promise<PagedResponse<T>>,
): Promise<PagedResponse<T>> {
  const answer = await fetchPage(page);
  // Not before: somebody may have begun to read there meanwhile.
  const held = getHeld();
  // Never updated: it begins anew. Nobody reads on there.
  if (held?.data?.pages.length !== page || !held.dataUpdatedAt) return answer;
  const perPage = answer.records.length;
  if (!perPage || !nextPage(answer)) return answer;

  // Without repeats: the next page may have brought again what this one had followed before.
  const heldRecords = withoutRepeats(flattenPages(held.data));
  const heldIds = heldRecords.map(({ id }) => id);
  const isHeld = ({ id }: T) => heldIds.includes(id);
  const lastKnown = answer.records.findLast(isHeld);
  const pushedOff = heldRecords.slice(heldIds.indexOf(lastKnown?.id) + 1);
  if (pushedOff.length === 0 || pushedOff.length > LARGEST_SHIFT) return answer;

  // What gets no answer stays as it was. Not below a new entry: more of them may belong in between.
  const isJoined = lastKnown === answer.records.at(-1);
  let more = isJoined ? [{ records: pushedOff }] : [];
  const missing = Math.ceil(pushedOff.length / perPage) + (isJoined ? 0 : 1);
  // All at once: one after the other, what is new would show later each time.
  const pages = Array.from({ length: missing }, (_, index) => fetchPage(page + 1 + index));
  await settleWithin(
    LONGEST_WAIT_MS,
    Promise.all(pages).then((answers) => {
      more = answers;
    }),
  );
  const records = flattenPages({ pages: [answer, ...more] });
  // The next page goes on where this answer ends, so nothing of it may be cut off.
  const end = Math.max(perPage, records.findLastIndex(isHeld) + 1);
  return { ...answer, records: records.slice(0, end) };
}
