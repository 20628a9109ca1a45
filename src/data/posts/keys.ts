export const POST_KEY = 'get-post'; // then communityId, postId, spaceId
export const POST_BY_SLUG_KEY = 'get-post-by-slug'; // then communityId, postSlug, spaceSlug
export const POSTS_KEY = 'get-posts'; // then communityId, spaceId, hasPastEvents, topicId, sort
export const MEMBER_POSTS_KEY = 'get-posts-by-member-id'; // then communityId, memberId
