import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { Spinner } from '@/components/buttons/Spinner';
import { PickerSheet } from '@/components/sheets/PickerSheet';
import { EmptyMessage } from '@/components/stacks/EmptyMessage';
import { scale } from '@/components/typography/scale';
import { useGetMembers } from '@/data/members/queries';
import type { MemberSummary } from '@/data/members/records';
import { t } from '@/i18n/translate';
import { MembersListEmptyWrapper } from '@/screens/shared/memberList/MembersList';
import { MemberDirectoryTemplateSkeleton } from '@/screens/shared/memberList/skeletons';

import { AuthorSearchCell } from './AuthorSearchCell';
import { AuthorSearchField } from './AuthorSearchField';
import { createFilterContext } from './createFilterContext';
import { useSelection } from './useSelection';

type AuthorFilterValue = {
  openAuthorFilter: () => void;
  closeAuthorFilter: () => void;
  selectedAuthorFilter: MemberSummary | null;
  clearSetSelectedAuthorFilter: () => void;
};

const [AuthorFilterContext, useAuthorFilter] = createFilterContext<AuthorFilterValue>(
  'useAuthorFilter must be used within a AuthorFilter',
);
export { useAuthorFilter };

export function AuthorFilterProvider({ children }: { children: ReactNode }) {
  const { sheet, open, close, selected, pick, clear } = useSelection<MemberSummary>();
  const [searchText, setSearchText] = useState('');
  const list = useGetMembers({ searchText, perPage: 10 });
  const isFetchingMore = list.isRefetching || list.isFetchingNextPage;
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
        options={list.members.map((member) => ({ id: member.community_member_id, member }))}
        onEndReached={() => void list.fetchNextPage()}
        searchField={<AuthorSearchField text={searchText} onChange={setSearchText} />}
        ListEmptyComponent={
          list.isLoading ? (
            <AuthorFilterSkeleton />
          ) : isFetchingMore ? undefined : (
            <MembersListEmptyWrapper>
              <EmptyMessage
                title={t('chat.noMembers')}
                description={t('chat.tryADifferentSearchTerm')}
              />
            </MembersListEmptyWrapper>
          )
        }
        ListFooterComponent={
          isFetchingMore ? (
            <View style={{ paddingVertical: 12 }}>
              <Spinner />
            </View>
          ) : undefined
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

const FACE = { size: scale(40), borderRadius: 40 };

const AuthorFilterSkeleton = () => <MemberDirectoryTemplateSkeleton face={FACE} />;
