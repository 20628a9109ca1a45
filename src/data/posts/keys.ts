/** How the query cache's keys begin. The community's id comes next, then what is named here. */

/** The post and its space. */
export const POST_KEY = 'get-post';
/** The slugs of the post and its space. */
export const POST_BY_SLUG_KEY = 'get-post-by-slug';
/** The space, then what narrows and sorts its feed. */
export const POSTS_KEY = 'get-posts';
/** The member. */
export const MEMBER_POSTS_KEY = 'get-posts-by-member-id';
