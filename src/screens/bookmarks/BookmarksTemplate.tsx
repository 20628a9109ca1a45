/*
 * Draws the list of one bookmarks tab, or a skeleton while it loads. Bookmarks whose record is
 * still there become cards that can be pressed and swiped away; the others become a plain notice.
 * Presses and removals go back to the caller, which owns the data.
 */
import { StyleSheet, View } from 'react-native';

import { usePullToRefresh } from '@/api/query/usePullToRefresh';
import { SwipeableRow } from '@/components/containers/SwipeableRow';
import { List } from '@/components/lists/List';
import type { ListQuery } from '@/components/lists/ListEnd';
import { NotificationSkeleton } from '@/components/skeleton/NotificationSkeleton';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Title } from '@/components/typography/Title';
import type { Bookmark } from '@/data/bookmarks/records';
import { t } from '@/i18n/translate';

import { BookmarkCard } from './cards/BookmarkCard';
import { DeletedBookmark } from './cards/DeletedBookmark';
import { type BookmarksTab, getEmptyTexts } from './tabTexts';

type BookmarksTemplateProps = {
  activeTab: BookmarksTab;
  bookmarks: Bookmark[];
  isLoading: boolean;
  /**
   * Used twice: its refetch drives the pull to refresh, and the list receives the whole query.
   */
  query: ListQuery;
  handleBookmarkPress: (bookmark: Bookmark) => void;
  handleDeleteBookmark: (bookmarkId: number) => void;
};

/**
 * The cards read fields of the record straight away, so a bookmark without one must count as gone
 * even when it is not flagged as deleted.
 */
const isGone = ({ is_deleted, bookmark_record }: Bookmark) => is_deleted || !bookmark_record;

export function BookmarksTemplate({
  activeTab,
  bookmarks,
  isLoading,
  query,
  handleBookmarkPress,
  handleDeleteBookmark,
}: BookmarksTemplateProps) {
  const { messaging } = useTheme();
  const pull = usePullToRefresh(query.refetch);
  // Stays below the hooks, which have to run in the same order on every render. It also keeps the
  // empty text from showing before the bookmarks have arrived.
  if (isLoading) return <NotificationSkeleton />;
  // The item type and the row drawn for it both come from isGone, and must keep agreeing. A gone
  // bookmark gets neither the swipe action nor a press handler, so it can't be opened or removed
  // from here.
  return (
    <List
      testID={`bookmarks-${activeTab}`}
      data={bookmarks}
      getItemType={(item) => (isGone(item) ? 'deleted' : 'card')}
      renderItem={({ item }) =>
        isGone(item) ? (
          <DeletedBookmark tab={activeTab} />
        ) : (
          <SwipeableRow
            itemId={item.id}
            rightActionTitle={t('bookmarks.remove')}
            rightActionBackgroundColor={messaging.red}
            rightActionTextColor="white"
            onRightActionPress={() => handleDeleteBookmark(item.id)}
          >
            <BookmarkCard bookmark={item} onPress={handleBookmarkPress} />
          </SwipeableRow>
        )
      }
      {...pull}
      query={query}
      onEndReachedThreshold={0.5}
      contentContainerStyle={styles.content}
      ListEmptyComponent={<EmptyList tab={activeTab} />}
    />
  );
}

function EmptyList({ tab }: { tab: BookmarksTab }) {
  const { labels } = useTheme();
  const { title, description } = getEmptyTexts(tab);
  // The title shrinks to stay on one line, while the description may wrap.
  return (
    <View style={styles.empty}>
      <Title color={labels.primary} numberOfLines={1} adjustsFontSizeToFit>
        {title}
      </Title>
      <Display>{description}</Display>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 50 },
  empty: { flex: 1, justifyContent: 'center', gap: 8, paddingHorizontal: 32 },
});
