import { atom } from 'jotai';

import type { FeedSortTab } from '@/data/posts/feedSort';

/** How the member sorts the home feed; absent until they choose. */
export const activeFeedSortTabAtom = atom<FeedSortTab | undefined>(undefined);

/** Heights on the home screen, in points. */
export const headerHeightAtom = atom(0);
export const listHeightAtom = atom(0);
