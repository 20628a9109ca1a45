/*
 * Keeps the choice between upcoming and past events, or neither, and renders the sheet for it. A
 * press on a row goes to pick of useSelection, which stores the status and closes the sheet, and
 * useEventStatusFilter hands it to components below. The options are fixed, so the sheet gets no
 * query.
 */
import type { ReactNode } from 'react';

import { PickerRow } from '@/components/sheets/PickerRow';
import { PickerSheet } from '@/components/sheets/PickerSheet';
import { t } from '@/i18n/translate';

import { createFilterContext } from './createFilterContext';
import { useSelection } from './useSelection';

/**
 * These words are also the values sent to the server and the ends of the translation keys, as in
 * events.past, so renaming one changes all three.
 */
export type EventStatus = 'upcoming' | 'past';

type EventStatusFilterValue = {
  openEventStatusFilter: () => void;
  closeEventStatusFilter: () => void;
  selectedEventStatus: EventStatus | null;
  clearSelectedEventStatus: () => void;
};

const [EventStatusFilterContext, useEventStatusFilter] =
  createFilterContext<EventStatusFilterValue>(
    'useEventStatusFilter must be used within a EventStatus',
  );
export { useEventStatusFilter };

const options: { id: EventStatus }[] = [{ id: 'upcoming' }, { id: 'past' }];

export function EventStatusFilterProvider({ children }: { children: ReactNode }) {
  // With 'past' selected, a press on 'past' picks null and one on 'upcoming' replaces it; the
  // sheet closes either way.
  const { sheet, open, close, selected, pick, clear } = useSelection<EventStatus>();
  return (
    <EventStatusFilterContext
      value={{
        openEventStatusFilter: open,
        closeEventStatusFilter: close,
        selectedEventStatus: selected,
        clearSelectedEventStatus: clear,
      }}
    >
      {children}
      <PickerSheet
        bottomSheetRef={sheet}
        title={t('advancedSearch.status')}
        options={options}
        renderOption={({ id }) => (
          <PickerRow
            name={t(`events.${id}`)}
            accessibilityLabel={id}
            isSelected={id === selected}
            onPress={() => pick(id === selected ? null : id)}
          />
        )}
      />
    </EventStatusFilterContext>
  );
}
