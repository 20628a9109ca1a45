import type { Query, QueryCache } from '@tanstack/react-query';

import { isUncertain } from '../lostAnswer';
import { UnansweredError } from '../UnansweredError';
import { isInSight } from './inSight';

/** The library marks every failure as invalid, also of what may well be up to date. */
const outdated = new WeakSet<Query>();

function invalidate(query: Query) {
  outdated.add(query);
  query.invalidate();
}

/**
 * Refetches an entry, which is stale. A first request that still runs may be answered with the
 * state from before the change, so another one follows it; if it fails, so does this.
 */
export async function fetchAgain(query: Query) {
  const isFirst = query.state.data === undefined;
  invalidate(query);
  if (isFirst) await query.promise;
  await query.fetch(undefined, { cancelRefetch: !isFirst });
}

const PAUSE_MS = 1000;

const askedAt = new WeakMap<Query, number>();
const waiting = new Map<Query, ReturnType<typeof setTimeout>>();

/** On a weak line a phone doesn't know that it is offline, and nothing tells that the line is back. */
const WEAK_LINE_PAUSE_MS = 10_000;

/** A platform in trouble isn't helped by more requests. */
const HICCUP_PAUSE_MS = 30_000;

/** What is known to be out of date is asked for until an answer has come. */
export function askUntilAnswered(cache: QueryCache) {
  cache.subscribe((event) => {
    // Signing out empties the cache.
    if (event.type === 'removed') stopWaiting(event.query);
    if (event.type !== 'updated') return;
    const { query, action } = event;
    // Another page tells nothing new of those that are held.
    if (action.type === 'fetch' && !action.meta?.fetchMore) askedAt.set(query, Date.now());
    if (action.type === 'invalidate') outdated.add(query);
    if (action.type === 'success') outdated.delete(query);
    const isOutdated = query.state.data !== undefined && outdated.has(query);
    if (action.type === 'error' && isOutdated && isUncertain(action.error)) {
      const isLineWeak = action.error instanceof UnansweredError;
      followLater(query, isLineWeak ? WEAK_LINE_PAUSE_MS : HICCUP_PAUSE_MS);
    }
  });
}

/**
 * Throttled refetch: events come in bursts, and an entry in sight is fetched once a second at most,
 * and always once after the last event. The others are fetched when they come into sight.
 */
export function followEvent(query: Query) {
  invalidate(query);
  if (waiting.has(query) || !isInSight(query)) return;
  const pause = PAUSE_MS - (Date.now() - (askedAt.get(query) ?? 0));
  if (pause > 0) return followLater(query, Math.min(pause, PAUSE_MS));
  // The query reports its failures itself.
  fetchAgain(query).catch(() => {});
}

function followLater(query: Query, pause: number) {
  if (waiting.has(query)) return;
  const goOn = () => {
    waiting.delete(query);
    followEvent(query);
  };
  waiting.set(query, setTimeout(goOn, pause));
}

function stopWaiting(query: Query) {
  clearTimeout(waiting.get(query));
  waiting.delete(query);
}
