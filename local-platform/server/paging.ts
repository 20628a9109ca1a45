import type { CursorPagedResponse, PagedResponse } from '../../src/api/query/paging';
import type { Query } from './api';

const DEFAULT_PER_PAGE = 15;
const MAX_PER_PAGE = 100;

/** Cuts the asked page out of a list and draws only its entries. */
export function page<Row, Answer>(
  rows: readonly Row[],
  query: Query,
  draw: (row: Row) => Answer,
): PagedResponse<Answer> & { count: number } {
  const number = Math.max(1, Math.trunc(Number(query.page)) || 1);
  const size = Math.min(MAX_PER_PAGE, Math.trunc(Number(query.per_page)) || DEFAULT_PER_PAGE);
  const start = (number - 1) * size;
  return {
    records: rows.slice(start, start + size).map(draw),
    page: number,
    has_next_page: start + size < rows.length,
    count: rows.length,
  };
}

/**
 * Rows are ordered oldest first. With an anchor the page holds it with its neighbours on both
 * sides; without one it holds the newest rows.
 */
export function pageAround<Row extends { id: number }, Answer>(
  rows: readonly Row[],
  query: Query,
  draw: (row: Row) => Answer,
): CursorPagedResponse<Answer> {
  const before = Number(query.previous_per_page) || 30;
  const after = Number(query.next_per_page) || 30;
  const anchorId = Number(query.id);
  const anchor = anchorId ? rows.findIndex((row) => row.id === anchorId) : -1;
  const start = Math.max(0, anchor < 0 ? rows.length - before : anchor - before);
  const end = anchor < 0 ? rows.length : Math.min(rows.length, anchor + after + 1);
  const shown = rows.slice(start, end);
  return {
    records: shown.map(draw),
    first_id: shown[0]?.id ?? null,
    last_id: shown.at(-1)?.id ?? null,
    has_previous_page: start > 0,
    has_next_page: end < rows.length,
  };
}
