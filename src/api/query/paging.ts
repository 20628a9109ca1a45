import { asList } from './asList';

/** One page of a list, in the server's order. The first page is 1. */
export type PagedResponse<T> = {
  records: T[];
  page: number;
  has_next_page: boolean;
  /** Number of all entries; some lists send it, read it from the first page. */
  count?: number;
  total?: number;
};

/** One page of chat messages (or reactions) around an anchor id. */
export type CursorPagedResponse<T> = {
  records: T[];
  /** Ids of the earliest and the latest entry of this page. */
  first_id: number | null;
  last_id: number | null;
  /** Earlier entries exist before `first_id`, later ones after `last_id`. */
  has_previous_page: boolean;
  has_next_page: boolean;
  count?: number;
};

/** The cached value of a paged query: the pages in load order and what fetched each of them. */
export type PagedQueryData<TPage, TPageParam = unknown> = {
  pages: TPage[];
  pageParams: TPageParam[];
};

/** The entries of all loaded pages in order. A page without a list of records adds nothing. */
export function flattenPages<T>(data: { pages: { records?: T[] }[] } | undefined): T[] {
  return (data?.pages ?? []).flatMap((page) => asList(page?.records));
}

/** Dedupes by id: new entries push older ones onto the next page, which then brings them again. */
export function withoutRepeats<T extends { id?: unknown }>(
  records: T[],
  getId: (record: T) => unknown = ({ id }) => id,
): T[] {
  const seen = new Set<unknown>();
  return records.filter((record) => {
    const id = getId(record);
    return id && !seen.has(id) && seen.add(id);
  });
}

export function nextPage(page: Partial<PagedResponse<unknown>> | undefined): number | undefined {
  return page?.has_next_page && page.page ? page.page + 1 : undefined;
}
