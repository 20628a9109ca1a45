/*
 * Finds out whether the server has another build by comparing the script addresses in its page
 * with those of the page that runs. checkForUpdate puts the result into a state shared by the
 * module and then calls the listeners, through which useUpdateState renders its components again.
 */
import { useSyncExternalStore } from 'react';

import type { RunningUpdate, UpdateState, Updates } from './types';

export const runningUpdate: RunningUpdate = {
  channel: null,
  runtimeVersion: null,
  updateId: null,
  createdAt: null,
  isEmbedded: true,
  group: undefined,
  owner: undefined,
  slug: undefined,
};

/**
 * Scripts "/a.js" and "/b.js" give "/a.js,/b.js", so a changed name, number or order makes a
 * difference.
 */
const bundlesOf = (page: Document) =>
  [...page.querySelectorAll('body script[src]')].map((it) => it.getAttribute('src')).join();

/**
 * Read once at load, so scripts added to the body later don't count.
 */
const running = bundlesOf(document);

let state: UpdateState = {
  isUpdateAvailable: false,
  lastCheckForUpdateTimeSinceRestart: undefined,
};
const listeners = new Set<() => void>();

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

export const useUpdateState: Updates['useUpdateState'] = () =>
  useSyncExternalStore(subscribe, () => state);

/** A newer build is one whose page names another bundle than the page that runs. */
export const checkForUpdate: Updates['checkForUpdate'] = async () => {
  const answer = await fetch(window.location.origin, { cache: 'no-store' });
  const page = new DOMParser().parseFromString(await answer.text(), 'text/html');
  const published = bundlesOf(page);
  // A new object for each check, since useSyncExternalStore compares by identity. A failed answer
  // or a page without scripts is no update.
  state = {
    isUpdateAvailable: answer.ok && published !== '' && published !== running,
    lastCheckForUpdateTimeSinceRestart: new Date(),
  };
  for (const listener of listeners) listener();
  return state.isUpdateAvailable;
};

/** Loading the page again fetches the new build. */
export const fetchUpdate: Updates['fetchUpdate'] = async () => {};

export const reloadApp: Updates['reloadApp'] = async () => window.location.reload();
