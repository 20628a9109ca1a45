import { editCachedLists, isMeant, type Entry, type Place, type Which } from './cachedLists';
import type { Undo } from './earlyChanges';
import type { QueryKey } from './queryKey';

/**
 * Puts a record at the head of each cached list whose key begins with one of the keys. One of the
 * device's own may be in an answer already, under the server's id: `isStored` recognises it.
 */
export function addRecord<T extends Entry>(
  keys: readonly QueryKey[],
  added: T,
  isStored?: (record: T) => boolean,
): Undo {
  return editCachedLists(keys, {}, () => {
    let isPlaced = false;
    return {
      edit(records) {
        if (isPlaced) return records;
        isPlaced = true;
        if (isStored && records.some((record) => isStored(record as T))) return records;
        return [added, ...records.filter(({ id }) => id !== added.id)];
      },
      undo: (records) => without(records, added.id),
    };
  });
}

/** Takes records out of the cached lists. The undo puts them back where they were. */
export function removeRecord<T extends Entry>(
  keys: readonly QueryKey[],
  which: Which<T>,
  place: Place = {},
): Undo {
  return editCachedLists(keys, place, () => {
    const formerLists: Entry[][] = [];
    let position = 0;
    return {
      edit(records) {
        formerLists.push(records);
        return without(records, which);
      },
      undo(records) {
        const former = formerLists[position++] ?? [];
        const restored = [...records];
        former.forEach((record, index) => {
          const isBack = records.some(({ id }) => id === record.id);
          if (!isBack && isMeant(record, which)) restored.splice(index, 0, record);
        });
        return restored.length > records.length ? restored : records;
      },
    };
  });
}

function without<T extends Entry>(records: Entry[], which: Which<T>): Entry[] {
  const rest = records.filter((record) => !isMeant(record, which));
  return rest.length < records.length ? rest : records;
}
