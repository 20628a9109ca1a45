import { useNavigation } from '@react-navigation/native';

import { usePullToRefresh } from '@/api/query/usePullToRefresh';
import { ChevronRight } from '@/components/icons/ChevronRight';
import { useTheme } from '@/components/theme/useTheme';
import { useMemberFilters } from '@/data/members/directoryFilters';
import { useSearchMembers } from '@/data/members/queries';
import type { MemberSummary } from '@/data/members/records';
import { t } from '@/i18n/translate';
import type { AppNavigation } from '@/routes/routes';
import { MemberListItem } from '@/screens/members/list/MemberListItem';
import { MemberDirectoryTemplateSkeleton } from '@/screens/members/list/skeletons';

import type { HomeTabListConfig } from './HomeTabListConfig';
import { useIsActiveKind } from './useIsActiveKind';

/** Everybody in the community whom the filters let through. */
export function useMembersDirectoryConfig(): HomeTabListConfig<MemberSummary> {
  const { labels } = useTheme();
  const navigation = useNavigation<AppNavigation>();
  const [filters] = useMemberFilters();
  const list = useSearchMembers({ filters, enabled: useIsActiveKind('members') });
  const { members } = list;
  const { refreshing, onRefresh } = usePullToRefresh(list.refetch);

  const openProfile = ({ community_member_id: id }: MemberSummary) => {
    if (id) navigation.push('MemberScreen', { memberId: String(id) });
  };

  return {
    data: members,
    renderItem: ({ item: member }) => (
      <MemberListItem
        member={member}
        hasToShowSelectBox={false}
        rightContent={<ChevronRight color={labels.tertiary} />}
        onPress={openProfile}
      />
    ),
    getItemType: () => 'member',
    isLoading: list.isLoading,
    placeholder: <MemberDirectoryTemplateSkeleton />,
    isRefetching: refreshing,
    query: list,
    shouldShowEmptyMessage: members.length === 0 && !list.isLoading,
    emptyMessage: {
      title: t('chat.noMembers'),
      description: t('chat.tryADifferentSearchTerm'),
    },
    onRefresh,
    testID: 'members-directory-flatlist',
  };
}
