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
export function Rows<Item>({ data, renderItem, keyExtractor = getKey }: RowsProps<Item>) {
  const keys = new Set<string>();
  return data.map((item, index) => {
    const key = keyExtractor(item, index);
    // Records of two kinds may have one id. React would leave such a row behind when the data change.
    const ownKey = keys.has(key) ? `${key} ${index}` : key;
    keys.add(ownKey);
    return (
      <RowBoundary key={ownKey} record={item}>
        {() => renderItem(item, index)}
      </RowBoundary>
    );
  });
}
