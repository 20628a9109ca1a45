import { type RouteProp, useFocusEffect, useRoute } from '@react-navigation/native';
import { useCallback } from 'react';

import { RetryView } from '@/components/containers/RetryView';
import { type BookmarkType, useDeleteBookmarkApi } from '@/data/bookmarks/mutations';
import { useBookmarksApi } from '@/data/bookmarks/useBookmarksApi';
import { showToast } from '@/device/toast/showToast';

import { BookmarksTemplate } from './BookmarksTemplate';
import type { BookmarksTab } from './tabTexts';
import { useOpenBookmark } from './useOpenBookmark';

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
  const { refetch, ...list } = useBookmarksApi({ bookmarkType });
  const { deleteBookmark } = useDeleteBookmarkApi({ bookmarkType });
  const handleBookmarkPress = useOpenBookmark();
  useFocusEffect(useCallback(() => void refetch(), [refetch]));

  if (list.hasFailed) return <RetryView onRetry={() => void refetch()} />;
  return (
    <BookmarksTemplate
      activeTab={activeTab}
      bookmarks={list.bookmarks}
      isLoading={list.isLoading}
      hasNextPage={list.hasNextPage}
      loadMore={() => {
        if (!list.isFetching) void list.fetchNextPage();
      }}
      refetch={refetch}
      handleBookmarkPress={handleBookmarkPress}
      handleDeleteBookmark={(bookmarkId) => {
        deleteBookmark({ bookmarkId }).catch(({ message }: Error) => showToast(message));
      }}
    />
  );
}
