/*
 * Connects one tab of bookmarks to its data: the route's parameter picks the tab, the tab picks
 * the record type, and that type goes to both the list query and the delete request. The template
 * below gets the results and handlers and does the drawing.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef } from 'react';

import { sayRefusal } from '@/api/sayRefusal';
import { type BookmarkType, useDeleteBookmarkApi } from '@/data/bookmarks/mutations';
import { useBookmarksApi } from '@/data/bookmarks/queries';

import { BookmarksTemplate } from './BookmarksTemplate';
import type { BookmarksTab } from './tabTexts';
import { useOpenBookmark } from './useOpenBookmark';

/**
 * Tabs and records use different words, most of all for courses, where the bookmarked record is a
 * lesson. The Record type makes a new tab without an entry here fail to compile.
 */
const types: Record<BookmarksTab, BookmarkType> = {
  posts: 'post',
  comments: 'comment',
  events: 'event',
  courses: 'lesson',
  messages: 'message',
};

type TabRoute = RouteProp<{ tab: { bookmarkType?: BookmarksTab } | undefined }, 'tab'>;

/** One kind of bookmarks. */
export function BookmarksScreen() {
  const { bookmarkType: activeTab = 'posts' } = useRoute<TabRoute>().params ?? {};
  const bookmarkType = types[activeTab];
  const list = useBookmarksApi({ bookmarkType });
  const { deleteBookmark } = useDeleteBookmarkApi({ bookmarkType });
  const handleBookmarkPress = useOpenBookmark();

  // Ignores further presses: a removed row shows until the list is refetched, and a second request
  // would be refused.
  const removedIds = useRef(new Set<number>());
  const handleDeleteBookmark = (bookmarkId: number) => {
    if (removedIds.current.has(bookmarkId)) return;
    // Noted before the request starts, so a second press during it already finds the id.
    removedIds.current.add(bookmarkId);
    deleteBookmark({ bookmarkId }).catch((error: Error) => {
      // After a refusal the row is still a bookmark, so the member must be able to try again.
      removedIds.current.delete(bookmarkId);
      sayRefusal(error);
    });
  };

  return (
    <BookmarksTemplate
      activeTab={activeTab}
      bookmarks={list.bookmarks}
      isLoading={list.isLoading}
      query={list}
      handleBookmarkPress={handleBookmarkPress}
      handleDeleteBookmark={handleDeleteBookmark}
    />
  );
}
