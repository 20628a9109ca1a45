import type { PagedQueryData } from './paging';
import { queryClient } from './queryClient';
import { beginsWith, type QueryKey } from './queryKey';

/**
 * Lets lists begin at their first page again. A refetch asks for every page that is held, one after
 * the other: who had scrolled far would wait for hundreds.
 */
export function dropLaterPages(filter: QueryKey, { isShown = false } = {}) {
  const lists = queryClient.getQueryCache().findAll({
    predicate: (query) => beginsWith(query.queryKey, filter) && (isShown || !query.isActive()),
  });
  for (const { queryKey, state } of lists) {
    const { pages = [], pageParams = [] } = (state.data ?? {}) as Partial<PagedQueryData<unknown>>;
    if (pages.length < 2) continue;
    const first = { pages: pages.slice(0, 1), pageParams: pageParams.slice(0, 1) };
    queryClient.setQueryData(queryKey, first, { updatedAt: state.dataUpdatedAt });
  }
}
