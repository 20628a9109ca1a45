/*
 * Lays out the directory's filters as one scrolling row of pills, with the shared text field
 * below. Text filters are written into the directory's filters by the text hook, whereas tags and
 * spaces are selected in providers further up and copied in by effects. Data therefore flows one
 * way for those two: removing such a pill changes the provider's selection, and the effect then
 * updates the filters. Applied filters come first in the row, followed by the kinds that can still
 * be added.
 */
import { useEffect, useRef } from 'react';
import { Keyboard, ScrollView, StyleSheet } from 'react-native';

import { Pill } from '@/components/inputs/Pill';
import {
  getTextFilter,
  replaceFilters,
  textFilterKeys,
  useMemberFilters,
} from '@/data/members/directoryFilters';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import type { Space } from '@/data/spaces/records';
import { t } from '@/i18n/translate';

import { useMemberTagsBottomSheet } from '../tags/MemberTagsBottomSheetProvider';
import { FilterField } from './FilterField';
import { useSpaceFilter } from './SpaceFilterProvider';
import { StyledPill } from './StyledPill';
import { useTextFilter } from './useTextFilter';

/**
 * Spoken labels that do not change with the language, unlike the visible texts, which go through
 * `t`. The tests find the pills by them.
 */
const accessibilityLabels = {
  name: 'Name',
  email: 'Email',
  headline: 'Headline',
  bio: 'Bio',
  location: 'Location',
};

/** The filters of the member directory. Without `spaces` it filters by no space. */
export function MemberListHeader({ spaces = [] }: { spaces?: Space[] }) {
  const { isAdmin } = useCommunityMemberContext();
  const [filters, setFilters] = useMemberFilters();
  const { selectedMemberTags, updateSelectedMemberTags, openMemberTagsBottomSheet } =
    useMemberTagsBottomSheet();
  const { getSelectedSpaceFilters, clearSpaceFilter, openSpaceFilterWithConfig } = useSpaceFilter();
  // This is the provider's own state array, so its identity changes only with the selection. The
  // effect below relies on that; a copy made here would run it after each render.
  const selectedSpaces = getSelectedSpaceFilters();
  // One state for all the text filters: at most one of them is being edited at a time.
  const text = useTextFilter();
  const row = useRef<ScrollView>(null);

  // Tags and spaces are picked in sheets that know nothing of this list, so their choice is copied
  // into its filters.
  useEffect(() => {
    // Runs on mount too, so the `tags` entries match the sheet's selection from the start, even
    // when it is empty.
    const entries = selectedMemberTags.map(({ id }) => ({ key: 'tags' as const, value: id }));
    setFilters(replaceFilters('tags', entries));
    // New pills appear near the start of the row, while the button that led to them is near its
    // end; scrolling back brings them into view.
    row.current?.scrollTo({ x: 0 });
  }, [selectedMemberTags, setFilters]);
  useEffect(() => {
    // The filter goes by slug, not by id: picking a space with the slug "news" gives `{ key:
    // 'spaces', value: 'news' }`.
    const entries = selectedSpaces.map(({ slug }) => ({
      key: 'spaces' as const,
      value: slug ?? '',
    }));
    setFilters(replaceFilters('spaces', entries));
    row.current?.scrollTo({ x: 0 });
  }, [selectedSpaces, setFilters]);

  // Closing the text field first applies any text that still waits for the typing pause, so
  // nothing typed is lost when a sheet opens.
  const openPicker = (open: () => void) => {
    Keyboard.dismiss();
    text.close();
    open();
  };
  // A kind that already has a text is left out here, since its applied pill stands earlier in the
  // row. With a name filter "ana", a member who is no administrator is offered headline, bio and
  // location.
  const isOffered = (key: (typeof textFilterKeys)[number]) =>
    !getTextFilter(filters, key) && (key !== 'email' || isAdmin);

  // Each text key is mapped twice: first to its applied pill, which draws nothing without a text,
  // then to its plain pill if it is still offered. Pressing either one opens the field, or closes
  // it when that key is being edited; the applied pill also hands its current text to the field.
  // `keyboardShouldPersistTaps` lets the first tap reach a pill while the keyboard is up.
  return (
    <>
      <ScrollView
        ref={row}
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.row}
      >
        {textFilterKeys.map((key) => (
          <StyledPill
            key={key}
            type={key}
            label={t(`membersDirectory.filters.${key}Is`)}
            text={getTextFilter(filters, key)}
            isActive={text.editedKey === key}
            onPress={() =>
              text.editedKey === key ? text.close() : text.open(key, getTextFilter(filters, key))
            }
            onClear={() => text.clear(key)}
          />
        ))}
        {selectedMemberTags.map((tag) => (
          <StyledPill
            key={`tag-${tag.id}`}
            type="memberTag"
            label={t('membersDirectory.filters.tagIs')}
            icon={tag.emoji}
            text={tag.name}
            onClear={() =>
              updateSelectedMemberTags(selectedMemberTags.filter(({ id }) => id !== tag.id))
            }
          />
        ))}
        {selectedSpaces.map((space) => (
          <StyledPill
            key={`space-${space.id}`}
            type="spaceFilter"
            label={t('membersDirectory.filters.spaceIs')}
            icon={space.emoji}
            text={space.name}
            onClear={() => clearSpaceFilter(space.id)}
          />
        ))}
        {textFilterKeys.filter(isOffered).map((key) => (
          <Pill
            key={`kind-${key}`}
            text={t(`membersDirectory.filters.${key}`)}
            accessibilityLabel={accessibilityLabels[key]}
            isActive={text.editedKey === key}
            onPress={() => (text.editedKey === key ? text.close() : text.open(key))}
          />
        ))}
        <Pill
          text={t('membersDirectory.filters.tag')}
          accessibilityLabel="Tag"
          onPress={() => openPicker(() => openMemberTagsBottomSheet({ allowMultiSelection: true }))}
        />
        {spaces.length > 0 && (
          <Pill
            text={t('membersDirectory.filters.space')}
            accessibilityLabel="Space"
            marginRight={24}
            onPress={() => openPicker(() => openSpaceFilterWithConfig(spaces))}
          />
        )}
      </ScrollView>
      <FilterField filter={text} />
    </>
  );
}

const styles = StyleSheet.create({ row: { gap: 8, paddingHorizontal: 20 } });
