import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { usePullToRefresh } from '@/api/query/usePullToRefresh';
import { List } from '@/components/lists/List';
import type { ListQuery } from '@/components/lists/ListEnd';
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
  query: ListQuery;
};

export function AllChatThreadsTemplate({
  threads,
  unreadChatThreadsIds,
  query,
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
      contentContainerStyle={{ paddingBottom: bottom }}
      ItemSeparatorComponent={Divider}
      ListEmptyComponent={EmptyList}
      ListFooterComponent={<View style={styles.end} />}
      query={query}
      {...usePullToRefresh(query.refetch)}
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
