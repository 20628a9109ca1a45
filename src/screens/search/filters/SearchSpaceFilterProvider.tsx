/*
 * Keeps the space that results are narrowed to and renders the sheet that lists the spaces.
 * Opening it loads them again, a press on a row stores the space and closes the sheet, and a press
 * on the selected one stores null. Components below read the choice through useSearchSpaceFilter.
 */
import type { ReactNode } from 'react';

import { PickerRow } from '@/components/sheets/PickerRow';
import { PickerSheet } from '@/components/sheets/PickerSheet';
import { useGetSpacesApi } from '@/data/spaces/queries';
import type { Space } from '@/data/spaces/records';
import { t } from '@/i18n/translate';

import { createFilterContext } from './createFilterContext';
import { useSelection } from './useSelection';

type SearchSpaceFilterValue = {
  openSpaceFilter: () => void;
  closeSpaceFilter: () => void;
  selectedSpaceFilter: Space | null;
  clearSelectedSpaceFilter: () => void;
};

const [SearchSpaceFilterContext, useSearchSpaceFilter] =
  createFilterContext<SearchSpaceFilterValue>(
    'useSpaceFilter must be used within a SpaceFilterProvider',
  );
export { useSearchSpaceFilter };

export function SearchSpaceFilterProvider({ children }: { children: ReactNode }) {
  const { sheet, open, close, selected, pick, clear } = useSelection<Space>();
  // The default gives the sheet an empty list while the hook has no spaces to return. It covers
  // undefined only, not null.
  const { spaces = [], ...query } = useGetSpacesApi();
  return (
    <SearchSpaceFilterContext
      value={{
        openSpaceFilter() {
          // Runs on each opening, so the list catches up with spaces added since the last one.
          // Nothing waits for it, and the spaces already loaded can be picked meanwhile.
          void query.refetch();
          open();
        },
        closeSpaceFilter: close,
        selectedSpaceFilter: selected,
        clearSelectedSpaceFilter: clear,
      }}
    >
      {children}
      <PickerSheet
        bottomSheetRef={sheet}
        title={t('advancedSearch.spaces')}
        options={spaces}
        query={query}
        renderOption={(space) => (
          <PickerRow
            name={space.name}
            emojiOf={space}
            isSelected={space.id === selected?.id}
            onPress={() => pick(space.id === selected?.id ? null : space)}
          />
        )}
      />
    </SearchSpaceFilterContext>
  );
}
