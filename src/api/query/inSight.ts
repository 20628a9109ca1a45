import type { Query } from '@tanstack/react-query';

/** The screen that reads an entry. */
export type Screen = { isFocused: () => boolean };

/** Whether a screen in front reads the entry, or something above all screens, such as a sheet. */
export const isInSight = <T, D>(query: Query<T, Error, D>) =>
  query.observers.some(({ options }) => {
    const { enabled, meta } = options;
    const isEnabled = typeof enabled === 'function' ? enabled(query) : enabled !== false;
    return isEnabled && (meta?.screen?.isFocused() ?? true);
  });

const MANY_PAGES = 6;

/**
 * Whether to refetch an entry just because time has passed. Not what is out of sight, and no long
 * list that isn't known to be stale: its refetch would ask for every loaded page, one after the
 * other.
 */
export function isWorthAsking<T, D>(query: Query<T, Error, D>) {
  const { data, isInvalidated } = query.state as {
    data?: { pages?: unknown };
    isInvalidated: boolean;
  };
  const { pages } = query.options as { pages?: number };
  const held = Array.isArray(data?.pages) ? data.pages.length : 1;
  return isInSight(query) && (isInvalidated || (pages ?? held) < MANY_PAGES);
}

/** The refetch interval (polling) for what no live event reports. */
export const eachMinuteInSight = <T, D>(query: Query<T, Error, D>) =>
  isWorthAsking(query) ? 60_000 : false;
