import type { PagedQueryData } from './paging';
import { queryClient } from './queryClient';
import { beginsWith, type QueryKey } from './queryKey';

type Pages = PagedQueryData<unknown>;

/**
 * Cuts cached lists down to their first page before a refetch, which would ask for every cached
 * page, one after the other: after long scrolling that is hundreds. Gives what puts the other pages
 * back into the lists that got no answer since.
 */
export function dropLaterPages(filter: QueryKey, { isShown = false } = {}) {
  const lists = queryClient.getQueryCache().findAll({
    predicate: (query) => beginsWith(query.queryKey, filter) && (isShown || !query.isActive()),
  });
  const undos = lists.flatMap((query) => {
    const { data, dataUpdatedAt: updatedAt } = query.state;
    const { pages = [], pageParams = [] } = (data ?? {}) as Partial<Pages>;
    if (pages.length === 0) return [];
    const first = { pages: pages.slice(0, 1), pageParams: pageParams.slice(0, 1) };
    // Never updated, for the refetch: it has no place to keep further down.
    queryClient.setQueryData<Pages>(query.queryKey, first, { updatedAt: 0 });
    return () => {
      if (query.state.dataUpdatedAt) return;
      const putBack = (held?: Pages) =>
        held && { pages: [...held.pages, ...pages.slice(1)], pageParams };
      queryClient.setQueryData<Pages>(query.queryKey, putBack, { updatedAt });
    };
  });
  return () => undos.forEach((undo) => undo());
}
