/*
 * Keeps the member tag that results are narrowed to and renders the sheet that lists the tags.
 * Opening it asks for the tags again, and a press on a row stores the tag, or null if it was
 * selected already, and closes the sheet. Components below read the choice through
 * useMemberTagFilter.
 */
import type { ReactNode } from 'react';

import { PickerRow } from '@/components/sheets/PickerRow';
import { PickerSheet } from '@/components/sheets/PickerSheet';
import { useGetMemberTags } from '@/data/members/queries';
import type { CommunityMemberTag } from '@/data/session/records';
import { t } from '@/i18n/translate';

import { ContextMemberTag } from './ContextMemberTag';
import { createFilterContext } from './createFilterContext';
import { useSelection } from './useSelection';

type MemberTagFilterValue = {
  openMemberTagFilter: () => void;
  closeMemberTag: () => void;
  selectedMemberTag: CommunityMemberTag | null;
  clearSelectedMemberTag: () => void;
};

const [MemberTagFilterContext, useMemberTagFilter] = createFilterContext<MemberTagFilterValue>(
  'useMemberTagFilter must be used within a MemberTagFilter',
);
export { useMemberTagFilter };

export function MemberTagFilterProvider({ children }: { children: ReactNode }) {
  // The selection holds the tag object as it was when picked. Rows are compared with it by id,
  // since a refetch may bring a new object for the same tag.
  const { sheet, open, close, selected, pick, clear } = useSelection<CommunityMemberTag>();
  const { memberTags, ...query } = useGetMemberTags();
  return (
    <MemberTagFilterContext
      value={{
        openMemberTagFilter() {
          // The refetch is not awaited, so the sheet opens at once with the tags at hand and the
          // rows follow when the answer arrives.
          void query.refetch();
          open();
        },
        closeMemberTag: close,
        selectedMemberTag: selected,
        clearSelectedMemberTag: clear,
      }}
    >
      {children}
      <PickerSheet
        bottomSheetRef={sheet}
        title={t('advancedSearch.tag')}
        options={memberTags}
        query={query}
        renderOption={(tag) => (
          <PickerRow
            name={tag.name}
            isSelected={tag.id === selected?.id}
            onPress={() => pick(tag.id === selected?.id ? null : tag)}
          >
            <ContextMemberTag tag={tag} />
          </PickerRow>
        )}
      />
    </MemberTagFilterContext>
  );
}
