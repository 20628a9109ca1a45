/*
 * Gives every kind of bookmark the same pressable frame and picks the content by the bookmark's
 * type. The frame handles the press and the background, so the cards inside only have to lay out
 * their record.
 */
import { memo } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import type { Bookmark } from '@/data/bookmarks/records';

import { BookmarkCommentCard } from './BookmarkCommentCard';
import { BookmarkEventCard } from './BookmarkEventCard';
import { BookmarkLessonCard } from './BookmarkLessonCard';
import { BookmarkMessageCard } from './BookmarkMessageCard';
import { BookmarkPostCard } from './BookmarkPostCard';

/**
 * onPress receives the bookmark, so a list can pass one function to all its rows. That matters for
 * memo, which compares props by identity: a new function on each render would redraw every card.
 */
type BookmarkCardProps = { bookmark: Bookmark; onPress: (bookmark: Bookmark) => void };

/** A bookmarked record, as far as the list of bookmarks tells it. */
export const BookmarkCard = memo(function BookmarkCard({ bookmark, onPress }: BookmarkCardProps) {
  const { background } = useTheme();
  return (
    <Pressable
      accessibilityRole="button"
      testID={`bookmark-${bookmark.id}`}
      onPress={() => onPress(bookmark)}
      style={[styles.card, { backgroundColor: background.primary }]}
    >
      <Content bookmark={bookmark} />
    </Pressable>
  );
});

/**
 * Needs a bookmark whose record exists; BookmarksTemplate filters out the others before it draws a
 * card.
 */
function Content({ bookmark }: { bookmark: Bookmark }) {
  // Switching on the type also narrows the record, so each card gets the fields it expects without
  // a cast.
  switch (bookmark.bookmark_type) {
    case 'event':
      return <BookmarkEventCard event={bookmark.bookmark_record} />;
    case 'comment':
      return <BookmarkCommentCard comment={bookmark.bookmark_record} />;
    case 'lesson':
      return <BookmarkLessonCard lesson={bookmark.bookmark_record} />;
    case 'message':
      return <BookmarkMessageCard message={bookmark.bookmark_record} />;
    // Posts have no case of their own, so a type added later would be drawn as a post until it
    // gets one.
    default:
      return <BookmarkPostCard post={bookmark.bookmark_record} />;
  }
}

const styles = StyleSheet.create({
  card: { width: '100%', paddingVertical: 12, paddingHorizontal: 20, gap: 8 },
});
