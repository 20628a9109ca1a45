/** What the posts route takes as the order of a feed. */
export enum FeedSortOptions {
  LATEST = 'latest',
  POPULAR = 'popular',
  LIKES = 'likes',
  OLDEST = 'oldest',
  ALPHABETICAL = 'alphabetical',
  NEW_ACTIVITY = 'new_activity',
}

/** `name` stands on the pill of the chosen order, in every language. */
export type FeedSortTab = { key: FeedSortOptions; name: string };

/** In the order of the menu. The first one holds for feeds without an order of their own. */
export const feedSortTabs: readonly [FeedSortTab, ...FeedSortTab[]] = [
  { key: FeedSortOptions.LATEST, name: 'Latest' },
  { key: FeedSortOptions.NEW_ACTIVITY, name: 'New Activity' },
  { key: FeedSortOptions.OLDEST, name: 'Oldest' },
  { key: FeedSortOptions.POPULAR, name: 'Popular' },
  { key: FeedSortOptions.LIKES, name: 'Likes' },
  { key: FeedSortOptions.ALPHABETICAL, name: 'Alphabetical' },
];
