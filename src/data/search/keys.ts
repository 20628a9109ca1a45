/** How the query cache's keys begin. The community's id comes next, then what is named here. */

/** The text, the type, the order and the filters. */
export const ADVANCED_SEARCH_KEY = 'advanced-search';
/** The text. */
export const SEARCH_COUNT_KEY = 'get-advanced-search-count';
