/** How the query cache's keys begin. The community's id comes next, then what is named here. */

/** The space. */
export const SPACE_KEY = 'get-space';
export const SPACES_KEY = 'get-spaces';
/** The type of space and the topic. */
export const FOUND_SPACES_KEY = 'search-space';
export const UNREAD_SPACES_KEY = 'get-unread-space-notifications';
