import { notifyManager, type Query } from '@tanstack/react-query';

import { queryClient } from './queryClient';

/** Takes a change of the cache back. */
export type Undo = () => void;

type EarlyChange = {
  show: () => Undo | Undo[];
  undo: Undo | Undo[];
  /** Once the server has accepted the change: the requests that it may have answered before. */
  olderRequests?: Set<Query>;
};

/** What members see although the server hasn't confirmed it to every request yet, oldest first. */
let changes: EarlyChange[] = [];

/** Shows a change at once; the answers of requests that are on their way don't hide it again. */
export function showEarly(show: EarlyChange['show']) {
  const change: EarlyChange = { show, undo: show() };
  changes.push(change);
  const forget = () => {
    changes = changes.filter((one) => one !== change);
  };

  return {
    confirm() {
      const running = queryClient
        .getQueryCache()
        .getAll()
        .filter(({ promise }) => promise);
      const olderRequests = new Set(running);
      change.olderRequests = olderRequests;
      if (running.length === 0) forget();
      for (const query of running) {
        const end = () => {
          olderRequests.delete(query);
          if (olderRequests.size === 0) forget();
        };
        query.promise?.then(end, end);
      }
    },
    takeBack() {
      const later = changes.slice(changes.indexOf(change) + 1);
      forget();
      beneath(later, () => takeOff(change));
    },
  };
}

/** Lifts the changes, lets `edit` work on what lies beneath, and lays them on it again. */
function beneath(lifted: EarlyChange[], edit?: () => void) {
  notifyManager.batch(() => {
    lifted.toReversed().forEach(takeOff);
    edit?.();
    for (const change of lifted) change.undo = change.show();
  });
}

const takeOff = ({ undo }: EarlyChange) =>
  [undo]
    .flat()
    .reverse()
    .forEach((one) => one());

queryClient.getQueryCache().subscribe((event) => {
  if (event.type !== 'updated' || event.action.type !== 'success' || event.action.manual) return;
  const { query } = event;
  const hidden = changes.filter(({ olderRequests }) => olderRequests?.has(query) ?? true);
  if (hidden.length > 0) beneath(hidden);
});
