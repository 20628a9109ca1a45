import { useAtomValue } from 'jotai';

import { usePullToRefresh } from '@/api/query/usePullToRefresh';
import { SpaceScreenSkeleton } from '@/components/skeleton/SpaceScreenSkeleton';
import { useGetAllEvents } from '@/data/events/queries';
import { activeUpcomingPastTabAtom, activeViewTypeTabAtom } from '@/data/home/homeAtoms';
import type { Post } from '@/data/posts/records';
import { t } from '@/i18n/translate';
import { PostItem } from '@/screens/feed/PostItem';

import type { HomeTabListConfig } from './HomeTabListConfig';
import { useIsActiveKind } from './useIsActiveKind';

/** The events of all spaces, those to come or those of the past. */
export function useEventsDirectoryConfig(): HomeTabListConfig<Post> {
  const showPastEvents = useAtomValue(activeUpcomingPastTabAtom)?.key === 'past';
  const displayView = useAtomValue(activeViewTypeTabAtom)?.key ?? 'list';
  const list = useGetAllEvents({ showPastEvents, enabled: useIsActiveKind('events') });
  const { events } = list;
  const { refreshing, onRefresh } = usePullToRefresh(list.refetch);
  const emptyState = showPastEvents ? 'events.pastEmptyState' : 'events.emptyState';

  return {
    data: events,
    renderItem: ({ item }) => (
      <PostItem post={item} postType="event" allowPinnedPost={false} displayView={displayView} />
    ),
    getItemType: () => `event-${displayView}`,
    isLoading: list.isLoading,
    placeholder: <SpaceScreenSkeleton spaceType="event" />,
    isRefetching: refreshing,
    query: list,
    shouldShowEmptyMessage: events.length === 0 && !list.isLoading,
    emptyMessage: {
      title: t(`${emptyState}.title`),
      description: t(`${emptyState}.description`),
    },
    onRefresh,
    testID: 'events-directory',
  };
}
