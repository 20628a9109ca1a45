/*
 * Keeps the topic that results are narrowed to and renders the sheet that lists all topics. A
 * press on a row stores the topic through pick of useSelection, or null for the one already
 * selected, and closes the sheet. Components below read it through useTopicsFilter.
 */
import type { ReactNode } from 'react';

import { PickerRow } from '@/components/sheets/PickerRow';
import { PickerSheet } from '@/components/sheets/PickerSheet';
import type { TopicData } from '@/data/spaces/lockScreenRecords';
import { useGetAllTopics } from '@/data/spaces/topics';
import { t } from '@/i18n/translate';

import { createFilterContext } from './createFilterContext';
import { useSelection } from './useSelection';

type TopicsFilterValue = {
  /**
   * Takes no argument, unlike the opener of the order sheet, because the options do not depend on
   * the type of result.
   */
  openTopicsFilterWithConfig: () => void;
  closeTopicsFilter: () => void;
  selectedTopic: TopicData | null;
  clearSelectedTopic: () => void;
};

const [TopicsFilterContext, useTopicsFilter] = createFilterContext<TopicsFilterValue>(
  'useTopicsFilter must be used within a TopicsFilter',
);
export { useTopicsFilter };

export function TopicsFilterProvider({ children }: { children: ReactNode }) {
  const { sheet, open, close, selected, pick, clear } = useSelection<TopicData>();
  // Opening the sheet does not refetch, as it does for tags and spaces, so the list is as fresh as
  // this hook keeps it.
  const { topics, ...query } = useGetAllTopics();
  return (
    <TopicsFilterContext
      value={{
        openTopicsFilterWithConfig: open,
        closeTopicsFilter: close,
        selectedTopic: selected,
        clearSelectedTopic: clear,
      }}
    >
      {children}
      <PickerSheet
        bottomSheetRef={sheet}
        title={t('advancedSearch.topics')}
        options={topics}
        query={query}
        renderOption={(topic) => (
          <PickerRow
            name={topic.name}
            isSelected={topic.id === selected?.id}
            onPress={() => pick(topic.id === selected?.id ? null : topic)}
          />
        )}
      />
    </TopicsFilterContext>
  );
}
