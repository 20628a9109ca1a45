/*
 * Gathers the selections of five filter providers into one list and offers one function to reset
 * them. It keeps no state, so a pick in any of the sheets shows up in the list on the next render.
 * It must be called below all five providers, since each hook throws outside its own.
 */
import type { AdvancedSearchFilter } from '@/data/search/records';

import { useAuthorFilter } from './AuthorFilterProvider';
import { useEventStatusFilter } from './EventStatusFilterProvider';
import { useMemberTagFilter } from './MemberTagFilterProvider';
import { useSearchSpaceFilter } from './SearchSpaceFilterProvider';
import { useTopicsFilter } from './TopicsFilterProvider';

/** The selections as the server wants them, always in this order. The order of results is none of them. */
export function useSearchFilters() {
  const { selectedMemberTag, clearSelectedMemberTag } = useMemberTagFilter();
  const { selectedSpaceFilter, clearSelectedSpaceFilter } = useSearchSpaceFilter();
  const { selectedAuthorFilter, clearSetSelectedAuthorFilter } = useAuthorFilter();
  const { selectedEventStatus, clearSelectedEventStatus } = useEventStatusFilter();
  const { selectedTopic, clearSelectedTopic } = useTopicsFilter();

  // Unset filters are left out: a tag with id 7 and the status 'past' give two entries, the tag
  // first.
  const filters: AdvancedSearchFilter[] = [];
  if (selectedMemberTag) filters.push({ type: 'member_tag_ids', value: selectedMemberTag.id });
  if (selectedSpaceFilter) filters.push({ type: 'space_ids', value: selectedSpaceFilter.id });
  // The author goes by name, where tag, space and topic go by id.
  if (selectedAuthorFilter) filters.push({ type: 'author_name', value: selectedAuthorFilter.name });
  if (selectedEventStatus) filters.push({ type: 'status', value: selectedEventStatus });
  if (selectedTopic) filters.push({ type: 'topic_ids', value: selectedTopic.id ?? '' });

  return {
    filters,
    // Resets the selections only; the chosen order stays as it is.
    clearFilters() {
      clearSelectedMemberTag();
      clearSelectedSpaceFilter();
      clearSetSelectedAuthorFilter();
      clearSelectedEventStatus();
      clearSelectedTopic();
    },
  };
}
