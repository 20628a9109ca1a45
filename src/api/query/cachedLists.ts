import type { Query } from '@tanstack/react-query';

import type { Undo } from './earlyChanges';
import { queryClient } from './queryClient';
import { beginsWith, type QueryKey } from './queryKey';

export type Entry = { id?: number | string | null };

/** Gives the list itself back when there is nothing to change in it. */
export type Edit = (records: Entry[]) => Entry[];

/** Names records by their id, or by what they are. */
export type Which<T extends Entry> = T['id'] | ((record: T) => boolean);

export type Place = {
  /** The field of the cached records that holds the wanted ones, such as a comment's `replies`. */
  within?: string;
};

export const isMeant = <T extends Entry>(record: Entry, which: Which<T>): boolean =>
  typeof which === 'function' ? which(record as T) : record.id === which;

/** Edits the lists of every cached entry whose key begins with one of the keys. */
export function editCachedLists(
  keys: readonly QueryKey[],
  { within }: Place,
  createEdit: () => { edit: Edit; undo: Edit },
): Undo {
  const undos = new Map<string, () => void>();

  const again = (entry?: Query) => {
    const entries = entry ? [entry] : queryClient.getQueryCache().getAll();
    for (const { queryKey, queryHash } of entries) {
      if (!keys.some((key) => beginsWith(queryKey, key))) continue;
      const { edit, undo } = createEdit();
      editEntry(queryKey, within, edit);
      undos.set(queryHash, () => editEntry(queryKey, within, undo));
    }
  };
  again();

  const takeBack = (entry?: Query) =>
    entry ? undos.get(entry.queryHash)?.() : undos.forEach((undo) => undo());
  return Object.assign(takeBack, { again });
}

function editEntry(queryKey: readonly unknown[], within: string | undefined, edit: Edit) {
  const { data, dataUpdatedAt } = queryClient.getQueryState(queryKey) ?? {};
  let isChanged = false;
  const editList: Edit = (records) => {
    const edited = edit(records);
    isChanged ||= edited !== records;
    return edited;
  };
  const edited = editLists(data, within ? eachField(within, editList) : editList);
  // The rest of the entry is as old as before, and is fetched again as early.
  if (isChanged) queryClient.setQueryData(queryKey, edited, { updatedAt: dataUpdatedAt });
}

/** An entry is the pages of a list, a list, or one record, which counts as a list of one. */
function editLists(data: unknown, edit: Edit): unknown {
  if (Array.isArray(data)) return edit(data);
  if (typeof data !== 'object' || data === null) return data;
  if ('pages' in data && Array.isArray(data.pages)) {
    return { ...data, pages: data.pages.map((page) => editLists(page, edit)) };
  }
  if ('records' in data) return { ...data, records: editLists(data.records, edit) };
  return edit([data])[0] ?? data;
}

const eachField =
  (field: string, edit: Edit): Edit =>
  (records) =>
    records.map((record) =>
      field in record
        ? { ...record, [field]: editLists((record as Record<string, unknown>)[field], edit) }
        : record,
    );
