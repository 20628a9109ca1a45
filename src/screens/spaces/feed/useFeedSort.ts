import { useState } from 'react';

import { feedSortTabs, type FeedSortTab } from '@/data/posts/feedSort';

const getDefaultTab = (sort: string | null | undefined) =>
  sort ? feedSortTabs.find(({ key }) => key === sort) : feedSortTabs[0];

/** The order of a feed: the space's own until the member chooses another, and when that changes. */
export function useFeedSort(defaultSort: string | null | undefined) {
  const [choice, setChoice] = useState<{ insteadOf: typeof defaultSort; tab: FeedSortTab }>();
  const isChosen = choice && choice.insteadOf === defaultSort;
  return {
    activeFeedSortTab: isChosen ? choice.tab : getDefaultTab(defaultSort),
    setActiveFeedSortTab: (tab: FeedSortTab) => setChoice({ insteadOf: defaultSort, tab }),
  };
}
