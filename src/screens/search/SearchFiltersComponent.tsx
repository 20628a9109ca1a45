import { type RefObject, useEffect, useRef } from 'react';
import type { ScrollView, TextInput } from 'react-native';

import { ChevronDown } from '@/components/icons/ChevronDown';
import { Pill } from '@/components/inputs/Pill';
import { useTheme } from '@/components/theme/useTheme';
import type { AdvancedSearchType } from '@/data/search/records';
import { pageFocus } from '@/device/pageFocus/pageFocus';
import { t } from '@/i18n/translate';

import { AppliedFilter } from './AppliedFilter';
import { useAuthorFilter } from './filters/AuthorFilterProvider';
import { useEventStatusFilter } from './filters/EventStatusFilterProvider';
import { useMemberTagFilter } from './filters/MemberTagFilterProvider';
import { useSearchOrderBy } from './filters/SearchOrderByProvider';
import { useSearchSpaceFilter } from './filters/SearchSpaceFilterProvider';
import { useTopicsFilter } from './filters/TopicsFilterProvider';
import { FiltersWrapper } from './FiltersWrapper';
import { getFiltersByType } from './getFiltersByType';

type SearchFiltersComponentProps = {
  selectedType: AdvancedSearchType;
  searchBarRef: RefObject<TextInput | null>;
};

/** The filters that are applied, those that the type offers, and the order of the results. */
export function SearchFiltersComponent({
  selectedType,
  searchBarRef,
}: SearchFiltersComponentProps) {
  const { labels } = useTheme();
  const { selectedMemberTag, openMemberTagFilter, clearSelectedMemberTag } = useMemberTagFilter();
  const { selectedSpaceFilter, openSpaceFilter, clearSelectedSpaceFilter } = useSearchSpaceFilter();
  const { selectedAuthorFilter, openAuthorFilter, clearSetSelectedAuthorFilter } =
    useAuthorFilter();
  const { selectedEventStatus, openEventStatusFilter, clearSelectedEventStatus } =
    useEventStatusFilter();
  const { selectedTopic, openTopicsFilterWithConfig, clearSelectedTopic } = useTopicsFilter();
  const { selectedOrderByOption, openSearchOrderByWithConfig } = useSearchOrderBy();

  const row = useRef<ScrollView>(null);

  // Focuses the search field once a filter is picked. An effect, because the sheets know neither
  // the field nor this row.
  useEffect(() => {
    const isFiltered =
      selectedMemberTag ||
      selectedSpaceFilter ||
      selectedAuthorFilter ||
      selectedEventStatus ||
      selectedTopic;
    if (!isFiltered) return;
    row.current?.scrollTo({ x: 0 });
    pageFocus.whenUncovered(() => searchBarRef.current?.focus());
  }, [
    searchBarRef,
    selectedMemberTag,
    selectedSpaceFilter,
    selectedAuthorFilter,
    selectedEventStatus,
    selectedTopic,
  ]);

  const pickers = {
    space: openSpaceFilter,
    topics: openTopicsFilterWithConfig,
    author: openAuthorFilter,
    eventStatus: openEventStatusFilter,
    memberTag: openMemberTagFilter,
  };
  const openPicker = (open: () => void) => {
    searchBarRef.current?.blur();
    open();
  };

  const offered = getFiltersByType(selectedType);
  if (offered.length === 0) return null;
  return (
    <FiltersWrapper ref={row} paddingTop={8}>
      {selectedSpaceFilter && (
        <AppliedFilter
          emoji={selectedSpaceFilter.emoji}
          text={selectedSpaceFilter.name}
          accessibilityLabel="Selected Space Filter"
          onRemove={clearSelectedSpaceFilter}
        />
      )}
      {selectedAuthorFilter && (
        <AppliedFilter
          text={selectedAuthorFilter.name}
          accessibilityLabel="Selected Author Filter"
          onRemove={clearSetSelectedAuthorFilter}
        />
      )}
      {selectedEventStatus && (
        <AppliedFilter
          text={t(`advancedSearch.${selectedEventStatus}`)}
          accessibilityLabel="Selected Event Status Filter"
          onRemove={clearSelectedEventStatus}
        />
      )}
      {selectedTopic && (
        <AppliedFilter
          text={selectedTopic.name}
          accessibilityLabel="Selected Topic Filter"
          onRemove={clearSelectedTopic}
        />
      )}
      {selectedMemberTag && (
        <AppliedFilter
          emoji={selectedMemberTag.emoji}
          text={selectedMemberTag.name}
          accessibilityLabel="Selected Tag"
          onRemove={clearSelectedMemberTag}
        />
      )}
      {offered.map(({ text, accessibilityLabel, picker }) => (
        <Pill
          key={picker}
          text={text}
          accessibilityLabel={accessibilityLabel}
          onPress={() => openPicker(pickers[picker])}
        />
      ))}
      <Pill
        text={t(`advancedSearch.orderBy.${selectedOrderByOption ?? 'title'}`)}
        accessibilityLabel="Filter by Order"
        iconRight={
          <ChevronDown accessibilityLabel="Access Options" size={20} color={labels.secondary} />
        }
        onPress={() => openPicker(() => openSearchOrderByWithConfig(selectedType))}
      />
    </FiltersWrapper>
  );
}
