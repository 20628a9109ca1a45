/*
 * Builds the addresses of posts in a space, their images, likes and followers. Reading, creating
 * and deleting a post go through its space, while likes and followers need only the post's id.
 * Filters of the list are added to the query just when they are set.
 */
import { route, withQuery, type Id, type InCommunity, type PagedFromFirst } from './build';

/**
 * Shared with code outside, so that whoever works out whether a further page exists can use the
 * size the list asks for.
 */
export const PER_PAGE_POSTS = 10;

type InSpace = InCommunity & { spaceId: Id };
type OfPost = InCommunity & { postId: Id };

/**
 * Unlike in `getAllEvents`, a false `hasPastEvents` is left out and not sent as false. Page 2 with
 * topic 4 gives `?page=2&per_page=10&topics=4`.
 */
export const getPostsUrl = ({
  communityId,
  spaceId,
  pageParam = 1,
  hasPastEvents,
  activeTopicId,
  sort,
}: PagedFromFirst & InSpace & { hasPastEvents?: boolean; activeTopicId?: Id; sort?: string }) =>
  withQuery(
    route`/v1/community/${communityId}/spaces/${spaceId}/posts`,
    { page: pageParam, per_page: PER_PAGE_POSTS },
    { past_events: hasPastEvents, topics: activeTopicId, sort },
  );

export const getPostUrl = ({ communityId, spaceId, postId }: InSpace & OfPost) =>
  route`/v1/community/${communityId}/spaces/${spaceId}/posts/${postId}`;

/**
 * The slugs take the places of the ids in `getPostUrl`, on the same route.
 */
export const getPostBySlugUrl = ({
  communityId,
  spaceSlug,
  postSlug,
}: InCommunity & { spaceSlug: string; postSlug: string }) =>
  route`/v1/community/${communityId}/spaces/${spaceSlug}/posts/${postSlug}`;

export const getCreatePostUrlWithoutQueryParams = ({ communityId, spaceId }: InSpace) =>
  route`/v1/community/${communityId}/spaces/${spaceId}/posts`;

/**
 * Deleting shares the address of reading, so a change to `getPostUrl` changes both.
 */
export const getDeletePostUrl = getPostUrl;

export const createPostImageUrl = ({ communityId, spaceId }: InSpace) =>
  route`/v3/community/${communityId}/spaces/${spaceId}/images/posts`;

export const editPostImageUrl = ({ communityId, spaceId, postId }: InSpace & OfPost) =>
  route`/v3/community/${communityId}/spaces/${spaceId}/images/posts/${postId}`;

export const getPostLikeUrl = ({ communityId, postId, pageParam = 1 }: PagedFromFirst & OfPost) =>
  withQuery(route`/v1/community/${communityId}/posts/${postId}/user_likes`, {
    page: pageParam,
    per_page: 20,
  });

export const getPostFollowUrl = ({ communityId, postId }: OfPost) =>
  route`/v1/community/${communityId}/posts/${postId}/post_followers`;
