/** How the query cache's keys begin. The community's id comes next, then what is named here. */

/** What kind of record they mark. */
export const BOOKMARKS_KEY = 'get-bookmarks';
