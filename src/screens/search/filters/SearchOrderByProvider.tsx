/*
 * Keeps the order in which results are wanted and renders the sheet that changes it. Whoever opens
 * the sheet names a type of result, which decides the options listed; a press stores the order and
 * closes the sheet. The state sits directly on useSheet, as the order starts at 'relevance' while
 * useSelection starts with null.
 */
import { type ReactNode, useState } from 'react';

import { PickerRow } from '@/components/sheets/PickerRow';
import { PickerSheet } from '@/components/sheets/PickerSheet';
import { useSheet } from '@/components/sheets/useSheet';
import type { SearchOrder } from '@/data/search/records';
import { t } from '@/i18n/translate';

import { createFilterContext } from './createFilterContext';

/** In the order of the sheet. */
export const SEARCH_ORDER_BY_OPTIONS = {
  general: [],
  posts: ['relevance', 'latest', 'oldest', 'popular', 'likes', 'new_activity', 'alphabetical'],
  comments: ['relevance', 'latest', 'oldest', 'likes', 'alphabetical'],
  events: ['relevance', 'latest', 'oldest', 'popular', 'likes', 'alphabetical'],
  members: ['relevance', 'latest', 'oldest', 'alphabetical'],
  spaces: ['relevance', 'latest', 'oldest', 'alphabetical'],
  lessons: ['relevance', 'latest', 'oldest', 'alphabetical'],
  mentions: [],
  entity_list: [],
} as const satisfies Record<string, readonly SearchOrder[]>;

/**
 * Follows the keys of the table, so a type added there can be opened without a change here.
 */
type OrderedType = keyof typeof SEARCH_ORDER_BY_OPTIONS;

type SearchOrderByValue = {
  openSearchOrderByWithConfig: (type: OrderedType) => void;
  closeSearchOrderBy: () => void;
  /** The same for all types, also for those that don't offer it. */
  selectedOrderByOption: SearchOrder | undefined;
  clearSetSelectedOrderByOption: () => void;
};

const [SearchOrderByContext, useSearchOrderBy] = createFilterContext<SearchOrderByValue>(
  'useSearchOrderBy must be used within a SearchOrderBy',
);
export { useSearchOrderBy };

export function SearchOrderByProvider({ children }: { children: ReactNode }) {
  const { sheet, open, close } = useSheet();
  // The 'general' list is empty, so the sheet has no options until the first opening names another
  // type.
  const [type, setType] = useState<OrderedType>('general');
  // Changing the type leaves this alone: with 'popular' picked for posts, the sheet for members
  // marks no row, as it does not list that order.
  const [selected, setSelected] = useState<SearchOrder | undefined>('relevance');
  return (
    <SearchOrderByContext
      value={{
        openSearchOrderByWithConfig(ofType) {
          // Set along with the opening so that the sheet does not go on listing the options of the
          // type before, such as the seven of posts when members have four.
          setType(ofType);
          open();
        },
        closeSearchOrderBy: close,
        selectedOrderByOption: selected,
        // Leaves no order at all instead of going back to 'relevance', so readers must cope with
        // undefined.
        clearSetSelectedOrderByOption: () => setSelected(undefined),
      }}
    >
      {children}
      <PickerSheet
        bottomSheetRef={sheet}
        title={t('advancedSearch.orderBy.title')}
        options={SEARCH_ORDER_BY_OPTIONS[type].map((id) => ({ id }))}
        renderOption={({ id }) => (
          <PickerRow
            name={t(`advancedSearch.orderBy.${id}`)}
            isSelected={id === selected}
            onPress={() => {
              // There is no toggle here: a press on the selected order keeps it and just closes
              // the sheet.
              setSelected(id);
              close();
            }}
          />
        )}
      />
    </SearchOrderByContext>
  );
}
