/*
 * Loads the members behind a count page by page and returns them as one flat list beside the rest
 * of the query's state. The content type picks the address; paging, caching and retries are left
 * to the infinite query.
 */
import { fetchRequest } from '@/api/fetchRequest';
import { flattenPages } from '@/api/query/pages';
import { useInfiniteQuery } from '@/api/query/useInfiniteQuery';
import type { PagedResponse } from '@/api/records/paging';
import { getCommentLikeUrl } from '@/api/urls/comments';
import { getEventAttendeesUrl } from '@/api/urls/events';
import { getPostLikeUrl } from '@/api/urls/posts';
import type { ListedMember } from '@/components/lists/ReactionListTemplate';
import { useCommunityContext } from '@/contexts/CommunityContext';

type CountedContent = { contentId: string; contentType: string };

/** Who liked a post or a comment, or who attends an event. */
export function useMemberListApi({ contentId, contentType }: CountedContent) {
  const { currentCommunity } = useCommunityContext();
  const communityId = String(currentCommunity?.id ?? '');

  // Anything that is neither a comment nor an event is requested as a post, so a new content type
  // needs its own branch here.
  const getUrl = (pageParam: number) => {
    const place = { communityId, pageParam };
    if (contentType === 'comment') return getCommentLikeUrl({ ...place, commentId: contentId });
    if (contentType === 'event') return getEventAttendeesUrl({ ...place, eventId: contentId });
    return getPostLikeUrl({ ...place, postId: contentId });
  };

  // The key holds each value that goes into the address except the page, so lists of different
  // content or communities are cached apart. The first page has no parameter yet and defaults to
  // 1. Passing the signal on lets a cancelled query abort its request. Nothing is sent until both
  // the community and the content are known.
  const { data, ...query } = useInfiniteQuery(
    ['member-list', contentType, contentId, communityId],
    ({ pageParam = 1, signal }) =>
      fetchRequest<PagedResponse<ListedMember>>(getUrl(pageParam), { signal }, true),
    { enabled: communityId !== '' && Boolean(contentId), retry: 2 },
  );
  return { memberList: flattenPages(data), ...query };
}
