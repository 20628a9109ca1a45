import type { ReactNode } from 'react';

import { getKey } from './getKey';
import { RowBoundary } from './RowBoundary';

type RowsProps<Item> = {
  data: readonly Item[];
  renderItem: (item: Item, index: number) => ReactNode;
  /** By default the item's id. */
  keyExtractor?: (item: Item, index: number) => string;
};

/** The rows of a page that scrolls without a `List`; they, too, fail one by one. */
export const Rows = <Item,>({ data, renderItem, keyExtractor = getKey }: RowsProps<Item>) =>
  data.map((item, index) => (
    <RowBoundary key={keyExtractor(item, index)} record={item}>
      {() => renderItem(item, index)}
    </RowBoundary>
  ));
