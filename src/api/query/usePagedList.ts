import type { QueryFunctionContext } from '@tanstack/react-query';

import { fetchRequest, type RequestOptions } from '@/api/fetchRequest';
import { hasRecords } from '@/api/isAnswer';

import { type PagedQueryData, type PagedResponse, flattenPages, withoutRepeats } from './paging';
import type { QueryKey } from './queryKey';
import { useInfiniteQuery, type InfiniteQueryOptions } from './useInfiniteQuery';

export type PagedListOptions<T> = InfiniteQueryOptions<PagedResponse<T>, number> & {
  /** For lists that are no plain GET. */
  request?: RequestOptions;
};

/** A list of the platform, page by page; `records` are the loaded entries that have an id, each once. */
export function usePagedList<T extends { id?: unknown }>(
  key: QueryKey,
  getUrl: (pageParam: number) => string,
  { request, ...options }: PagedListOptions<T> = {},
) {
  const query = useInfiniteQuery(
    key,
    ({ pageParam = 1, ...context }) =>
      reachHeldEnd(context, pageParam, (page) =>
        fetchRequest<PagedResponse<T>>(
          getUrl(page),
          { ...request, signal: context.signal, isAnswer: hasRecords },
          true,
        ),
      ),
    options,
  );
  return { ...query, records: withoutRepeats(flattenPages(query.data)) };
}

/** In pages. After more new entries the list begins anew. */
const LARGEST_SHIFT = 3;

/**
 * New entries push others onto the next page. When a list is asked for again, its last page goes on
 * there up to the last entry that was held: somebody may be reading it.
 */
async function reachHeldEnd<T extends { id?: unknown }>(
  { client, queryKey }: Pick<QueryFunctionContext, 'client' | 'queryKey'>,
  pageParam: number,
  fetchPage: (page: number) => Promise<PagedResponse<T>>,
): Promise<PagedResponse<T>> {
  const held = client.getQueryState<PagedQueryData<PagedResponse<T>>>(queryKey);
  const heldEnd = flattenPages(held?.data).at(-1)?.id;
  const answer = await fetchPage(pageParam);
  // Nobody reads yet what the last run has stored; and a page more is no refetch.
  if (!held?.dataUpdatedAt || held.data?.pages.length !== pageParam) return answer;
  const records = [...answer.records];
  let page = answer;
  for (let shift = 1; ; shift++) {
    const end = records.findIndex(({ id }) => id === heldEnd) + 1;
    if (end > 0)
      return { ...answer, records: records.slice(0, Math.max(end, answer.records.length)) };
    if (!page.has_next_page || shift > LARGEST_SHIFT) return answer;
    page = await fetchPage(pageParam + shift);
    records.push(...page.records);
  }
}
