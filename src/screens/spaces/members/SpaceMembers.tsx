import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { View } from 'react-native';

import { useMemberFilters } from '@/data/members/directoryFilters';
import { useSearchMembers } from '@/data/members/queries';
import type { Space } from '@/data/spaces/records';
import { MemberListHeader } from '@/screens/members/filters/MemberListHeader';
import { MembersList } from '@/screens/members/list/MembersList';
import { useMemberTagsBottomSheet } from '@/screens/members/tags/MemberTagsBottomSheetProvider';

type SpaceMembersProps = {
  space?: Space;
  isLoadingSpace: boolean;
  refetchSpace: () => Promise<unknown>;
};

export function SpaceMembers({ space, isLoadingSpace, refetchSpace }: SpaceMembersProps) {
  const filters = useFreshFilters();
  const slug = space?.slug;
  const list = useSearchMembers({
    filters: [{ key: 'spaces', value: slug }, ...filters],
    // Without the space the answer would be everybody.
    enabled: Boolean(slug),
  });
  return (
    <MembersList
      members={list.members}
      isLoading={isLoadingSpace || list.isLoading}
      query={slug ? list : { hasFailed: !isLoadingSpace, refetch: refetchSpace }}
      ListHeaderComponent={
        <View style={{ marginVertical: 8 }}>
          <MemberListHeader />
        </View>
      }
    />
  );
}

/** Each visit starts without any. */
function useFreshFilters() {
  const [filters, setFilters] = useMemberFilters();
  const { updateSelectedMemberTags } = useMemberTagsBottomSheet();
  useFocusEffect(
    useCallback(() => {
      setFilters([]);
      updateSelectedMemberTags([]);
    }, [setFilters, updateSelectedMemberTags]),
  );
  return filters;
}
