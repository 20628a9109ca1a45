import { hashKey } from '@tanstack/react-query';

import { editCachedLists, isMeant, type Entry, type Place, type Which } from './cachedLists';
import type { Undo } from './earlyChanges';
import type { QueryKey } from './queryKey';

type Fields = Record<string, unknown>;
type Change = { former: Fields; fields: Fields };

/**
 * Changes fields of a record in every cached entry whose key begins with one of the keys, whether
 * the entry is that record, a list or the pages of one. The undo gives back each field that still
 * has the value written here: what came later stays.
 */
export function patchRecord<T extends Entry>(
  keys: readonly QueryKey[],
  which: Which<T>,
  getFields: (record: T) => Partial<T>,
  place: Place = {},
): Undo {
  return editCachedLists(keys, place, () => {
    const changes: Change[] = [];
    return {
      edit: (records) =>
        replaceSome(records, (record) => {
          if (!isMeant(record, which)) return undefined;
          const fields = getFields(record as T);
          changes.push({ former: record as Fields, fields });
          return fields;
        }),
      undo: (records) =>
        replaceSome(records, (record) => {
          const change = changes.find(({ former }) => former.id === record.id);
          return change && getFormerFields(record as Fields, change);
        }),
    };
  });
}

function replaceSome(records: Entry[], getFields: (record: Entry) => object | undefined) {
  const fields = records.map(getFields);
  if (!fields.some((some) => some && Object.keys(some).length > 0)) return records;
  return records.map((record, index) => (fields[index] ? { ...record, ...fields[index] } : record));
}

const getFormerFields = (record: Fields, { former, fields }: Change): Fields =>
  Object.fromEntries(
    Object.keys(fields)
      // By value: the cache keeps copies.
      .filter((name) => hashKey([record[name]]) === hashKey([fields[name]]))
      .map((name) => [name, former[name]]),
  );
