import type { ReactElement } from 'react';

import type { ListQuery } from '@/components/lists/ListEnd';

/** What a tab of the home screen puts into the screen's one list. */
export type HomeTabListConfig<Item> = {
  data: Item[];
  renderItem: (row: { item: Item; index: number }) => ReactElement;
  /** Rows of one type take each other's place as the list scrolls. */
  getItemType: (item: Item) => string;
  hasSeparators?: boolean;
  /** How many rows fill a phone's screen, where they are high. */
  firstRows?: number;
  /** There is nothing to draw yet. */
  isLoading: boolean;
  /** Imitates the rows meanwhile. */
  placeholder?: ReactElement;
  /** The member has pulled the list down. */
  isRefetching: boolean;
  query?: ListQuery;
  shouldShowEmptyMessage: boolean;
  emptyMessage?: { title: string; description?: string };
  /** Above and below the rows. */
  top?: ReactElement;
  bottom?: ReactElement;
  onRefresh?: () => void;
  canPullToRefresh?: boolean;
  testID?: string;
};
