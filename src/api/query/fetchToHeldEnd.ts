import type { QueryState } from '@tanstack/react-query';

import { flattenPages, nextPage, type PagedQueryData, type PagedResponse } from './paging';

type HeldList<T> = QueryState<PagedQueryData<PagedResponse<T>>>;

/** In entries. After more new ones the list begins anew, or it would grow with each refetch. */
const LARGEST_SHIFT = 100;

/**
 * Fetches a page of a list. New entries push others off the last one, where somebody may be reading
 * them, so a refetch follows these onto the next pages.
 */
export async function fetchToHeldEnd<T extends { id?: unknown }>(
  held: HeldList<T> | undefined,
  page: number,
  fetchPage: (page: number) => Promise<PagedResponse<T>>,
): Promise<PagedResponse<T>> {
  const answer = await fetchPage(page);
  // Never updated: it was stored by the last run, or it begins anew. Nobody reads on there.
  if (held?.data?.pages.length !== page || !held.dataUpdatedAt) return answer;
  const heldIds = flattenPages(held.data).map(({ id }) => id);
  const place = heldIds.lastIndexOf(answer.records.at(-1)?.id);
  const pushedOff = heldIds.length - 1 - place;
  if (place < 0 || pushedOff > LARGEST_SHIFT) return answer;

  const records = [...answer.records];
  const wanted = records.length + pushedOff;
  for (let next = nextPage(answer); next && records.length < wanted;) {
    const more = await fetchPage(next);
    records.push(...more.records);
    // An empty one may promise more for ever.
    next = more.records.length > 0 ? nextPage(more) : undefined;
  }
  const end = records.findLastIndex(({ id }) => heldIds.includes(id)) + 1;
  return { ...answer, records: records.slice(0, end) };
}
