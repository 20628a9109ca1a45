import { useAtomValue } from 'jotai';

import { usePullToRefresh } from '@/api/query/usePullToRefresh';
import { SpaceScreenSkeleton } from '@/components/skeleton/SpaceScreenSkeleton';
import { activeFeedSortTabAtom } from '@/data/home/homeAtoms';
import { HOME_KEY } from '@/data/home/keys';
import { useGetHomeApi } from '@/data/home/queries';
import type { Post } from '@/data/posts/records';
import { t } from '@/i18n/translate';
import { getItemType } from '@/screens/feed/getItemType';
import { PostItem } from '@/screens/feed/PostItem';

import type { HomeTabListConfig } from './HomeTabListConfig';
import { useIsActiveKind } from './useIsActiveKind';

/** The newest posts of all spaces. They stay in view while they are fetched again unasked. */
export function useHomeFeedConfig(): HomeTabListConfig<Post> {
  const sort = useAtomValue(activeFeedSortTabAtom)?.key;
  const feed = useGetHomeApi({ sort, enabled: useIsActiveKind('feed') });
  const { posts, refetch } = feed;
  const { refreshing: isPulled, onRefresh } = usePullToRefresh(refetch, HOME_KEY);

  return {
    data: isPulled ? [] : posts,
    renderItem: ({ item }) => (
      <PostItem post={item} allowPinnedPost={false} displayView="home-feed" />
    ),
    getItemType,
    hasSeparators: true,
    firstRows: 2,
    isLoading: feed.isLoading || isPulled,
    placeholder: <SpaceScreenSkeleton spaceType="basic" />,
    isRefetching: isPulled,
    query: isPulled ? undefined : feed,
    shouldShowEmptyMessage: posts.length === 0 && !feed.isLoading,
    emptyMessage: { title: t('post.noPosts'), description: t('post.noPostsDescription') },
    onRefresh,
    canPullToRefresh: true,
    testID: 'post-feed-flatlist',
  };
}
