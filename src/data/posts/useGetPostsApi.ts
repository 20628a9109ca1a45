import { getPostsUrl } from '@/api/urls/posts';
import { useBlockedUsersContext } from '@/data/members/BlockedUsersContext';
import { useCommunityList } from '@/data/session/useCommunityQuery';

import { POSTS_KEY } from './keys';
import type { Post } from './records';

type Options = {
  spaceId: number | string;
  activeTopicId?: number;
  hasPastEvents?: boolean;
  sort?: string;
  /** Absent counts as true. */
  enabled?: boolean;
  onSuccess?: () => void;
};

/** The posts of a space, without those of blocked members. */
export function useGetPostsApi({
  spaceId,
  activeTopicId,
  hasPastEvents = false,
  sort,
  ...options
}: Options) {
  const { isPostFromBlockedUser } = useBlockedUsersContext();
  const { records, ...list } = useCommunityList<Post>(
    [POSTS_KEY, spaceId, String(hasPastEvents), activeTopicId, sort],
    (communityId, pageParam) =>
      getPostsUrl({ communityId, spaceId, pageParam, hasPastEvents, activeTopicId, sort }),
    options,
  );
  return { posts: records.filter(isPostFromBlockedUser), ...list };
}
