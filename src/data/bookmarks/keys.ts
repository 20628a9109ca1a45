export const BOOKMARKS_KEY = 'get-bookmarks'; // then communityId, bookmarkType
