/*
 * Draws a list of notifications with pull to refresh, a skeleton while loading and a message when
 * empty. Each item becomes a card, and outside the archive the card is wrapped in a row that can
 * be swiped to archive it. The data and both actions come in as props, so nothing is fetched or
 * changed here except through the query and the handlers.
 */
import { StyleSheet, View } from 'react-native';

import { usePullToRefresh } from '@/api/query/usePullToRefresh';
import { SwipeableRow } from '@/components/containers/SwipeableRow';
import { List } from '@/components/lists/List';
import type { ListQuery } from '@/components/lists/ListEnd';
import { NotificationSkeleton } from '@/components/skeleton/NotificationSkeleton';
import { EmptyMessage } from '@/components/stacks/EmptyMessage';
import type { Notification, NotificationGroup } from '@/data/notifications/records';
import { t, type TextKey } from '@/i18n/translate';

import { NotificationCard } from './NotificationCard';

type NotificationsTemplateProps = {
  activeTab: NotificationGroup;
  notifications: Notification[];
  isLoading: boolean;
  query: ListQuery;
  handleArchiveNotification: (notification: Notification) => void;
  handleNotificationPress: (notification: Notification) => void;
};

export function NotificationsTemplate({
  activeTab,
  notifications,
  isLoading,
  query,
  handleArchiveNotification,
  handleNotificationPress,
}: NotificationsTemplateProps) {
  // Has to stay above the early return: hooks must run in the same order on each render, and the
  // loading state would otherwise skip this one.
  const pull = usePullToRefresh(query.refetch);
  if (isLoading) return <NotificationSkeleton />;

  // Shared by both branches of the list, so an archived card looks the same as one that can be
  // swiped.
  const renderCard = (notification: Notification) => (
    <NotificationCard
      notification={notification}
      handleNotificationPress={handleNotificationPress}
    />
  );
  return (
    <List
      testID="notifications-list"
      data={notifications}
      renderItem={({ item }) =>
        activeTab === 'archived' ? (
          renderCard(item)
        ) : (
          <SwipeableRow
            itemId={item.id}
            rightActionTitle={t('notifications.archive')}
            onRightActionPress={() => handleArchiveNotification(item)}
          >
            {renderCard(item)}
          </SwipeableRow>
        )
      }
      {...pull}
      query={query}
      onEndReachedThreshold={0.5}
      contentContainerStyle={styles.content}
      ListEmptyComponent={<EmptyListMessage activeTab={activeTab} />}
    />
  );
}

/**
 * Typed as a record over the groups, so a new group doesn't compile until it has texts. The values
 * are translation keys, not texts; they are translated when the message is drawn.
 */
const emptyTexts: Record<NotificationGroup, [title: TextKey, description: TextKey]> = {
  inbox: ['notifications.noNotifications', 'notifications.empty'],
  mentions: ['notifications.noMentions', 'notifications.emptyMentionsDescription'],
  following: ['notifications.noNotifications', 'notifications.emptyFollowing'],
  archived: ['notifications.noNotifications', 'notifications.emptyArchived'],
};

function EmptyListMessage({ activeTab }: { activeTab: NotificationGroup }) {
  // For mentions this gives 'notifications.noMentions' as the title, while the other groups share
  // 'notifications.noNotifications' and differ in the description.
  const [title, description] = emptyTexts[activeTab];
  return (
    <View style={styles.empty}>
      <EmptyMessage title={t(title)} description={t(description)} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 60 },
  empty: { flex: 1, justifyContent: 'center', paddingHorizontal: 32 },
});
