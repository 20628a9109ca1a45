/*
 * Keeps the member whose posts or comments are searched for and renders the sheet in which that
 * member is found. Typing in the sheet's field changes searchText, which feeds the member query,
 * and the members it returns become the options. A press on a row goes to pick of useSelection,
 * which stores the member and closes the sheet. Components below the provider reach the selection
 * through useAuthorFilter.
 */
import { type ReactNode, useState } from 'react';

import { PickerSheet } from '@/components/sheets/PickerSheet';
import { EmptyMessage } from '@/components/stacks/EmptyMessage';
import { scale } from '@/components/typography/scale';
import { useGetMembers } from '@/data/members/queries';
import type { MemberSummary } from '@/data/members/records';
import { t } from '@/i18n/translate';
import { MembersListEmptyWrapper } from '@/screens/members/list/MembersList';
import { MemberDirectoryTemplateSkeleton } from '@/screens/members/list/skeletons';

import { AuthorSearchCell } from './AuthorSearchCell';
import { AuthorSearchField } from './AuthorSearchField';
import { createFilterContext } from './createFilterContext';
import { useSelection } from './useSelection';

type AuthorFilterValue = {
  openAuthorFilter: () => void;
  closeAuthorFilter: () => void;
  /**
   * Null means that results are not narrowed by author.
   */
  selectedAuthorFilter: MemberSummary | null;
  clearSetSelectedAuthorFilter: () => void;
};

const [AuthorFilterContext, useAuthorFilter] = createFilterContext<AuthorFilterValue>(
  'useAuthorFilter must be used within a AuthorFilter',
);
export { useAuthorFilter };

export function AuthorFilterProvider({ children }: { children: ReactNode }) {
  // Rows hand their member straight to pick, so a press on the selected one keeps it, unlike in
  // the tag, space, topic and status sheets. Going back to null takes clear.
  const { sheet, open, close, selected, pick, clear } = useSelection<MemberSummary>();
  // Neither pick nor clear touches this text, so it outlasts a selection.
  const [searchText, setSearchText] = useState('');
  // The loading flag is taken out of the rest because it chooses here between skeleton and empty
  // message; the rest goes to the sheet as its query.
  const { members, isLoading, ...query } = useGetMembers({ searchText, perPage: 10 });
  return (
    <AuthorFilterContext
      value={{
        openAuthorFilter: open,
        closeAuthorFilter: close,
        selectedAuthorFilter: selected,
        clearSetSelectedAuthorFilter: clear,
      }}
    >
      {children}
      <PickerSheet
        bottomSheetRef={sheet}
        title={t('advancedSearch.author')}
        options={members.map((member) => ({ id: member.community_member_id, member }))}
        query={query}
        searchField={<AuthorSearchField text={searchText} onChange={setSearchText} />}
        ListEmptyComponent={
          isLoading ? (
            <AuthorFilterSkeleton />
          ) : (
            <MembersListEmptyWrapper>
              <EmptyMessage
                title={t('chat.noMembers')}
                description={t('chat.tryADifferentSearchTerm')}
              />
            </MembersListEmptyWrapper>
          )
        }
        renderOption={({ id, member }) => (
          <AuthorSearchCell
            member={member}
            isSelected={id === selected?.community_member_id}
            onPress={pick}
          />
        )}
      />
    </AuthorFilterContext>
  );
}

/**
 * A radius of 40 rounds a face fully up to a size of 80, which leaves room for scale to enlarge
 * it.
 */
const FACE = { size: scale(40), borderRadius: 40 };

const AuthorFilterSkeleton = () => <MemberDirectoryTemplateSkeleton face={FACE} />;
