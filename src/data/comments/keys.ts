export const COMMENT_KEY = 'get-comment'; // then communityId, postId, commentId
export const COMMENTS_KEY = 'get-comments'; // then communityId, postId
export const REPLIES_KEY = 'get-replies'; // then communityId, postId, commentId, page
export const MEMBER_COMMENTS_KEY = 'get-comments-by-member-id'; // then communityId, memberId
