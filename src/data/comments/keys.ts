/** How the query cache's keys begin. The community's id comes next, then what is named here. */

/** The post and the comment. */
export const COMMENT_KEY = 'get-comment';
/** The post. */
export const COMMENTS_KEY = 'get-comments';
/** The post, the comment and the page. */
export const REPLIES_KEY = 'get-replies';
/** The member. */
export const MEMBER_COMMENTS_KEY = 'get-comments-by-member-id';
