import { flattenPages, type PagedQueryData, type PagedResponse } from './paging';

type Pages<T> = PagedQueryData<PagedResponse<T>>;

/**
 * Merges a refetched list with the cached one. New entries push others out of the pages that were
 * asked for; these stay at the end of the list, because somebody may be reading them.
 */
export function keepPushedOut<T extends { id?: unknown }>(
  held: Pages<T> | undefined,
  answer: Pages<T>,
): Pages<T> {
  const lastPage = answer.pages.at(-1);
  if (held?.pages.length !== answer.pages.length || !lastPage?.has_next_page) return answer;
  const before = flattenPages(held);
  const now = flattenPages(answer);
  const end = before.findIndex((entry) => entry.id === now.at(-1)?.id);
  // When the cache itself is edited, the entries are the very same objects; an answer brings new
  // ones.
  if (end < 0 || before[end] === now.at(-1)) return answer;
  const ids = new Set(now.map((entry) => entry.id));
  const pushedOut = before.slice(end + 1).filter((entry) => !ids.has(entry.id));
  if (pushedOut.length === 0) return answer;
  const records = [...lastPage.records, ...pushedOut];
  return { ...answer, pages: [...answer.pages.slice(0, -1), { ...lastPage, records }] };
}
