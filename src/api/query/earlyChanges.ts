import { notifyManager, type Query } from '@tanstack/react-query';

import { queryClient } from './queryClient';

/** Takes a change of the cache back: in one entry, or in all that it reached. */
export type Undo = {
  (entry?: Query): void;
  /** Makes the change once more, on what stands there now. */
  again: (entry?: Query) => void;
};

type EarlyChange = {
  undos: Undo[];
  /** Once the server has accepted the change: the requests that it may have answered before. */
  olderRequests?: Set<Query>;
};

/** The optimistic updates that some answer may not contain yet, oldest first. */
let changes: EarlyChange[] = [];

const takeOff = (some: EarlyChange[], entry?: Query) =>
  some
    .flatMap(({ undos }) => undos)
    .reverse()
    .forEach((undo) => undo(entry));

const layOn = (some: EarlyChange[], entry?: Query) =>
  some.flatMap(({ undos }) => undos).forEach(({ again }) => again(entry));

/**
 * Keeps an optimistic update on the screen until the server has confirmed it: answers that don't
 * know of it yet are patched as they come in.
 */
export function keepInSight(undos: Undo[]) {
  const change: EarlyChange = { undos };
  changes.push(change);
  const forget = () => {
    changes = changes.filter((one) => one !== change);
  };

  return {
    confirm() {
      const queries = queryClient.getQueryCache().getAll();
      const olderRequests = new Set(queries.filter(({ promise }) => promise));
      change.olderRequests = olderRequests;
      if (olderRequests.size === 0) forget();
      for (const query of olderRequests) {
        const end = () => {
          olderRequests.delete(query);
          if (olderRequests.size === 0) forget();
        };
        query.promise?.then(end, end);
      }
    },

    /** Gives the entries in which it stood. */
    takeBack(): Query[] {
      const later = changes.slice(changes.indexOf(change) + 1);
      const entries = queryClient.getQueryCache().getAll();
      const former = entries.map(({ state }) => state.data);
      forget();
      notifyManager.batch(() => {
        takeOff([change, ...later]);
        layOn(later);
      });
      return entries.filter(({ state }, index) => state.data !== former[index]);
    },
  };
}

/** Keeps a confirmed change from being undone by a stale answer, one that was on its way before. */
export const keepThroughOlderAnswers = (undos: Undo[]) => keepInSight(undos).confirm();

queryClient.getQueryCache().subscribe((event) => {
  if (event.type !== 'updated' || event.action.type !== 'success' || event.action.manual) return;
  const { query } = event;
  const hidden = changes.filter(({ olderRequests }) => olderRequests?.has(query) ?? true);
  if (hidden.length === 0) return;
  notifyManager.batch(() => {
    // With a next page the earlier ones come along, which have the changes already: without taking
    // them off first they would be made twice.
    if (query.state.fetchMeta?.fetchMore) takeOff(hidden, query);
    layOn(hidden, query);
  });
});
