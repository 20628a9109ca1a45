import { hashKey } from '@tanstack/react-query';

/** A list led by the query's name, or that name alone. */
export type QueryKey = string | readonly unknown[];

export function toQueryKey(key: QueryKey): readonly unknown[] {
  return typeof key === 'string' ? [key] : key;
}

/**
 * Whether the key begins with the elements of the filter. Elements compare by value and type, an
 * absent one equals null. (The library's own match also accepts a part of a nested list.)
 */
export function beginsWith(key: readonly unknown[], filter: QueryKey): boolean {
  const start = toQueryKey(filter);
  return start.length <= key.length && hashKey(key.slice(0, start.length)) === hashKey(start);
}
