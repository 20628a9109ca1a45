/*
 * Keeps the selection of spaces above the screens that use it and renders the sheet in which they
 * are picked. A consumer opens the sheet with the spaces to offer; a press on a row toggles that
 * space and closes the sheet. The selection outlasts the sheet, and consumers read it through the
 * context, as the directory's header does to build its filters.
 */
import { createContext, type ReactNode, useContext, useState } from 'react';

import { PickerRow } from '@/components/sheets/PickerRow';
import { PickerSheet } from '@/components/sheets/PickerSheet';
import { useHaptics } from '@/components/sheets/useHaptics';
import { useSheet } from '@/components/sheets/useSheet';
import type { Space } from '@/data/spaces/records';
import { t } from '@/i18n/translate';

type SpaceFilterValue = {
  openSpaceFilterWithConfig: (spaces: Space[]) => void;
  closeSpaceFilter: () => void;
  /** In the order picked. */
  getSelectedSpaceFilters: () => Space[];
  clearSpaceFilter: (spaceId: number) => void;
  clearAllSpaceFilters: () => void;
  /** Takes a space in or out, and closes the sheet. */
  onSelectSpaceFilter: (space: Space) => void;
};

/**
 * Null marks a missing provider, so the hook below can fail with a clear message instead of
 * ignoring picks.
 */
const SpaceFilterContext = createContext<SpaceFilterValue | null>(null);

export function useSpaceFilter() {
  const value = useContext(SpaceFilterContext);
  if (!value) throw new Error('useSpaceFilter must be used within a SpaceFilterProvider');
  return value;
}

/**
 * Spaces are compared by id, since the same space may arrive as a different object. A space that
 * is taken out and picked again moves to the end: from [a, b], toggling a twice gives [b] and then
 * [b, a].
 */
const toggle = (selection: Space[], space: Space) =>
  selection.some(({ id }) => id === space.id)
    ? selection.filter(({ id }) => id !== space.id)
    : [...selection, space];

/** Lends spaces as filters to the member directory inside it. */
export function SpaceFilterProvider({ children }: { children: ReactNode }) {
  const { sheet, open, close } = useSheet();
  const haptics = useHaptics();
  // Only what the sheet lists. It is separate from the selection, so emptying it on closing
  // removes no filter.
  const [offered, setOffered] = useState<Space[]>([]);
  const [selected, setSelected] = useState<Space[]>([]);

  const closeSpaceFilter = () => {
    close();
    setOffered([]);
  };

  const value: SpaceFilterValue = {
    openSpaceFilterWithConfig(spaces) {
      setOffered(spaces);
      open();
    },
    closeSpaceFilter,
    // Hands out the state array itself. Effects that depend on it run only after a change, so keep
    // returning the same array between changes.
    getSelectedSpaceFilters: () => selected,
    clearSpaceFilter: (spaceId) =>
      setSelected((selection) => selection.filter(({ id }) => id !== spaceId)),
    clearAllSpaceFilters: () => setSelected([]),
    // The updater works on the latest selection, so quick successive picks do not overwrite each
    // other.
    onSelectSpaceFilter(space) {
      setSelected((selection) => toggle(selection, space));
      closeSpaceFilter();
      haptics.rigid();
    },
  };

  return (
    <SpaceFilterContext value={value}>
      {children}
      <PickerSheet
        bottomSheetRef={sheet}
        title={t('membersDirectory.filters.space')}
        options={offered}
        renderOption={(space) => (
          <PickerRow
            name={space.name}
            emojiOf={space}
            isSelected={selected.some(({ id }) => id === space.id)}
            onPress={() => value.onSelectSpaceFilter(space)}
          />
        )}
      />
    </SpaceFilterContext>
  );
}
