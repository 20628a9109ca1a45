import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { dropLaterPages } from '@/api/query/dropLaterPages';
import { usePullToRefresh } from '@/api/query/usePullToRefresh';
import { RefusedError } from '@/api/RefusedError';
import { POSTS_KEY } from '@/data/posts/keys';
import { useGetPostsApi } from '@/data/posts/useGetPostsApi';
import { useCommunityId } from '@/data/session/useCommunityId';
import { hasLockScreen } from '@/data/spaces/lock';
import { useGetSpaceApi } from '@/data/spaces/queries';
import { useUnlockSpace } from '@/data/spaces/unlocking';
import { useSpaceSetup } from '@/data/spaces/useSpaceSetup';

import { useFeedSort } from './useFeedSort';
import { useSpaceTopics } from './useSpaceTopics';

type SpaceBaseOptions = { id: number | string | undefined; showPastEvents: boolean };

export type SpaceFeedState = ReturnType<typeof useSpaceBase>;

/** The data of a space that is a feed, and what its screen does with it. */
export function useSpaceBase({ id, showPastEvents }: SpaceBaseOptions) {
  // Links bring the id as text, which would make a cache key of its own.
  const spaceId = Number(id);
  const navigation = useNavigation();
  const communityId = useCommunityId();

  const spaceQuery = useGetSpaceApi(spaceId);
  const { space, shownSpace, isLoading: isLoadingSpace, refetch: refetchSpace } = spaceQuery;
  useSpaceSetup(space);
  const { activeFeedSortTab, setActiveFeedSortTab } = useFeedSort(shownSpace?.default_sort);

  const topicList = useSpaceTopics({ spaceId });
  const { activeTopicId, refetchTopics } = topicList;

  const postList = useGetPostsApi({
    spaceId,
    hasPastEvents: showPastEvents,
    activeTopicId,
    sort: activeFeedSortTab?.key,
  });

  useEffect(
    () => () => void dropLaterPages([POSTS_KEY, communityId, spaceId]),
    [communityId, spaceId],
  );

  const { refetch: refetchPosts } = postList;
  const reload = () => Promise.all([refetchPosts(), refetchSpace(), refetchTopics()]);
  const { unlockSpaceContent } = useUnlockSpace({ onUnlockSuccess: () => void reload() });
  const { refreshing: isRefreshing, onRefresh } = usePullToRefresh(reload, [
    POSTS_KEY,
    communityId,
    spaceId,
  ]);

  const goToCreatePost = () => {
    if (!space) return;
    if (space.space_type === 'image') {
      navigation.navigate('FullScreenModalNavigator', {
        screen: 'CreatePostImageScreen',
        params: { post: undefined },
      });
    } else {
      navigation.navigate('CreatePostScreen', { space });
    }
  };

  /** While this is true, an empty feed doesn't mean that there are no posts. */
  const isLoading = isLoadingSpace || postList.isLoading || topicList.isLoadingTopics;

  return {
    space: shownSpace,
    isLoadingSpace,
    isLoading,
    isRefetching: isRefreshing,
    // Empty until all has loaded: topics or a banner above the posts would push them down.
    posts: isLoading ? [] : postList.posts,
    /** Of the posts. */
    query: isLoading ? undefined : { ...postList, refetch: reload },
    reload,
    topics: topicList.topics,
    activeTopicId,
    setActiveTopicId: topicList.setActiveTopicId,
    activeFeedSortTab,
    setActiveFeedSortTab,
    canViewSpace: space?.policies?.can_view_space ?? false,
    /** The space failed to load, which isn't the same as a refusal. */
    isSpaceUnreachable: !space && !isLoadingSpace && !(spaceQuery.error instanceof RefusedError),
    shouldShowLockScreen: Boolean(space && hasLockScreen(space)) && !isRefreshing,
    onRefresh,
    unlockSpaceContent,
    goToCreatePost,
  };
}
