import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { List } from '@/components/lists/List';
import { Divider } from '@/components/stacks/Divider';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Title } from '@/components/typography/Title';
import type { ChatThread } from '@/data/chat/records';
import { t } from '@/i18n/translate';

import { ChatThreadCard } from './ChatThreadCard';

type AllChatThreadsTemplateProps = {
  threads: ChatThread[];
  unreadChatThreadsIds: number[];
  fetchNextPage: () => unknown;
  isRefetching: boolean;
  isFetchingNextPage: boolean;
  refetch: () => unknown;
};

export function AllChatThreadsTemplate({
  threads,
  unreadChatThreadsIds,
  fetchNextPage,
  isRefetching,
  isFetchingNextPage,
  refetch,
}: AllChatThreadsTemplateProps) {
  const { background } = useTheme();
  const { bottom } = useSafeAreaInsets();
  return (
    <List
      testID="threads-list"
      data={threads}
      extraData={unreadChatThreadsIds}
      renderItem={({ item }) => (
        <ChatThreadCard thread={item} isNewThread={unreadChatThreadsIds.includes(item.id)} />
      )}
      style={{ backgroundColor: background.primary }}
      contentContainerStyle={{ flexGrow: 1, paddingBottom: bottom }}
      ItemSeparatorComponent={Divider}
      ListEmptyComponent={EmptyList}
      isFetchingNextPage={isRefetching || isFetchingNextPage}
      ListFooterComponent={<View style={styles.end} />}
      refreshing={isRefetching}
      onRefresh={refetch}
      onEndReached={fetchNextPage}
      onEndReachedThreshold={0.5}
    />
  );
}

function EmptyList() {
  const { labels } = useTheme();
  return (
    <View style={styles.empty}>
      <Title color={labels.primary} numberOfLines={1} adjustsFontSizeToFit>
        {t('chatThread.noChatThreads')}
      </Title>
      <Display color={labels.secondary}>{t('chatThread.noChatThreadsDescription')}</Display>
    </View>
  );
}

const styles = StyleSheet.create({
  end: { height: 12 },
  empty: { alignItems: 'center', gap: 8, padding: 32 },
});
