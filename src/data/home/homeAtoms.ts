import { atom } from 'jotai';

/** One of the ways to sort a feed; `key` is the value that the server takes. */
export type FeedSortTab = { key: string; name: string };

/** How the member sorts the home feed; absent until they choose. */
export const activeFeedSortTabAtom = atom<FeedSortTab | undefined>(undefined);

/** Heights on the home screen, in points. */
export const headerHeightAtom = atom(0);
export const listHeightAtom = atom(0);
