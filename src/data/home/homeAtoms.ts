import { atom } from 'jotai';

import type { FeedSortTab } from '@/data/posts/feedSort';

import type { HomeTabDescriptor } from './homeTabs';

// These choices last until the app ends, across all communities. Only the topic and the position in
// the tab bar are reset when the community changes.

export const activeTabAtom = atom<HomeTabDescriptor>({ key: 'feed', kind: 'feed', name: 'Feed' });

export const tabsAtom = atom<HomeTabDescriptor[]>([]);

/** How far to the side the bar with the tabs stands, in points. */
export const tabBarOffsetAtom = atom({ x: 0, animated: false });

/** New items by the tab's name. */
export const tabCountMapAtom = atom<Record<string, number>>({});

/** How the member sorts the home feed; absent until they choose. */
export const activeFeedSortTabAtom = atom<FeedSortTab | undefined>(undefined);

/** The topic that the courses are narrowed to; none stands for all. */
export const activeTopicAtom = atom<number | undefined>(undefined);

export type EventsTime = { key: 'upcoming' | 'past'; name: string };
export type EventsView = { key: 'list' | 'thumbnail'; name: string };

/** Unset counts as "upcoming". */
export const activeUpcomingPastTabAtom = atom<EventsTime | undefined>(undefined);

/** Unset counts as "list". */
export const activeViewTypeTabAtom = atom<EventsView | undefined>(undefined);

/** Heights on the home screen, in points. */
export const headerHeightAtom = atom(0);
export const listHeightAtom = atom(0);
