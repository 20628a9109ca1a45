import { usePagedList } from '@/api/query/usePagedList';
import { getHomeUrl } from '@/api/urls/home';
import { useBlockedUsersContext } from '@/contexts/BlockedUsersContext';
import { useCommunityContext } from '@/contexts/CommunityContext';
import type { Post } from '@/screens/posts/records';

type Options = { sort?: string; enabled?: boolean; onSuccess?: () => void };

/** The home feed, without posts of blocked members. */
export function useGetHomeApi({ sort, enabled = true, onSuccess }: Options = {}) {
  const communityId = useCommunityContext().currentCommunity?.id;
  const { isPostFromBlockedUser } = useBlockedUsersContext();
  const { records, ...list } = usePagedList<Post>(
    ['get-home', communityId, sort],
    (pageParam) => getHomeUrl({ communityId, pageParam, sort }),
    { retry: 2, enabled: enabled && Boolean(communityId), onSuccess },
  );
  return { posts: withoutRepeats(records.filter(isPostFromBlockedUser)), ...list };
}

/** New posts push older ones onto the next page, which then brings them again. */
function withoutRepeats(posts: Post[]): Post[] {
  const seen = new Set<number>();
  return posts.filter(({ id }) => !seen.has(id) && seen.add(id));
}
