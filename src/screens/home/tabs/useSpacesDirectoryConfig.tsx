import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { usePullToRefresh } from '@/api/query/usePullToRefresh';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { useCurrentSpaceContext } from '@/data/spaces/CurrentSpaceContext';
import { getSpaceScreenBySpace } from '@/data/spaces/getSpaceScreen';
import {
  useGetCommunityLinks,
  useGetSpaceApi,
  useGetSpacesApi,
  useGetUnreadSpaceNotifications,
} from '@/data/spaces/queries';
import type { Space } from '@/data/spaces/records';
import { navigateTo } from '@/routes/navigateTo';
import type { AppNavigation } from '@/routes/routes';
import { groupSpaces } from '@/screens/spaces/list/groupSpaces';
import { PinnedSpace } from '@/screens/spaces/list/PinnedSpace';
import { SpacesListLinks } from '@/screens/spaces/list/SpacesListLinks';
import { getRowType, SpacesListRow, type SpacesRow } from '@/screens/spaces/list/SpacesListRow';

import { SpacesDirectorySkeleton } from '../spaces/SpacesDirectorySkeleton';
import type { HomeTabListConfig } from './HomeTabListConfig';
import { useIsActiveKind } from './useIsActiveKind';

/** The spaces under the names of their groups, the member's default one pinned above them. */
export function useSpacesDirectoryConfig(): HomeTabListConfig<SpacesRow> {
  const navigation = useNavigation<AppNavigation>();
  const enabled = useIsActiveKind('spaces');
  const { currentCommunityMember } = useCommunityMemberContext();
  const { currentSpace, setCurrentSpace } = useCurrentSpaceContext();

  const spaces = useGetSpacesApi({ enabled });
  const unread = useGetUnreadSpaceNotifications({ enabled });
  const pinned = useGetSpaceApi(currentCommunityMember?.default_space_id);
  const { links = [] } = useGetCommunityLinks({ enabled });
  const { refetch: refetchSpaces } = spaces;
  const { refetch: refetchUnread } = unread;
  const { refreshing, onRefresh } = usePullToRefresh(() =>
    Promise.all([refetchSpaces(), refetchUnread()]),
  );

  const comeBack = useEffectEvent(() => {
    // A post that is started from here belongs to no space yet.
    if (currentSpace) setCurrentSpace(null);
  });
  const isInView = useIsFocused() && enabled;
  useEffect(() => {
    if (isInView) comeBack();
  }, [isInView]);

  const open = (space: Space) => navigateTo(navigation, getSpaceScreenBySpace(space));
  const isLoading = spaces.isLoading || unread.isLoading || pinned.isLoading;
  const { space: pinnedSpace } = pinned;
  const hasPinnedSpace = Boolean(pinnedSpace?.id) && !isLoading;

  return {
    data: isLoading ? [] : groupSpaces(spaces.sideBarVisibleSpaces ?? []),
    renderItem: ({ item }) => (
      <SpacesListRow
        row={item}
        onPressSpaceItem={open}
        spaceNotificationsObject={unread.spaceNotificationsObject}
      />
    ),
    getItemType: getRowType,
    isLoading,
    placeholder: <SpacesDirectorySkeleton />,
    isRefetching: refreshing,
    query: spaces,
    shouldShowEmptyMessage: false,
    top:
      pinnedSpace && hasPinnedSpace ? (
        <PinnedSpace defaultSpace={pinnedSpace} onPressDefaultSpace={() => open(pinnedSpace)} />
      ) : undefined,
    bottom: isLoading ? undefined : <SpacesListLinks links={links} />,
    onRefresh,
    canPullToRefresh: true,
    testID: 'spaces-list',
  };
}
