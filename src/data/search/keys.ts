export const ADVANCED_SEARCH_KEY = 'advanced-search'; // then communityId, text, type, order, filters
