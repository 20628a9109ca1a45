import type { Query } from '@tanstack/react-query';

/** A screen, as far as the entries that it reads care for it. */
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
 * Whether to bring an entry up to date without an event that speaks of it. A refetch asks for every
 * page that is held, one after the other. Nobody wants hundreds of them: far down in a list the
 * member sees what they have read.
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

/** A refetch interval for what no event tells of. */
export const eachMinuteInSight = <T, D>(query: Query<T, Error, D>) =>
  isWorthAsking(query) ? 60_000 : false;
