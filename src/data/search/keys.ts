export const ADVANCED_SEARCH_KEY = 'advanced-search'; // then communityId, text, type, order, filters
export const SEARCH_COUNT_KEY = 'get-advanced-search-count'; // then communityId, text
