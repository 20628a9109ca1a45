import type { PagedResponse } from '@/api/records/paging';

/** The entries of all loaded pages in order. A page without a list of records adds nothing. */
export function flattenPages<T>(data: { pages: { records?: T[] }[] } | undefined): T[] {
  return (data?.pages ?? []).flatMap((page) => (Array.isArray(page?.records) ? page.records : []));
}

export function nextPage(page: Partial<PagedResponse<unknown>> | undefined): number | undefined {
  return page?.has_next_page && page.page ? page.page + 1 : undefined;
}
