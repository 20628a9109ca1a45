import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { usePullToRefresh } from '@/api/query/usePullToRefresh';
import { List } from '@/components/lists/List';
import { PostItemSkeleton } from '@/components/skeleton/PostItemSkeleton';
import { EmptyMessage } from '@/components/stacks/EmptyMessage';
import { ItemSeparatorComponent } from '@/components/stacks/ItemSeparatorComponent';
import { useGetPostsByMemberId } from '@/data/members/activity';
import { t } from '@/i18n/translate';
import type { ScreenProps } from '@/routes/routes';
import { getItemType } from '@/screens/feed/getItemType';
import { PostItem } from '@/screens/feed/PostItem';

/** What a member has posted in the community. */
export function AccountPostListScreen({ route }: ScreenProps<'AccountPostListScreen'>) {
  const { bottom } = useSafeAreaInsets();
  const { posts, isLoading, ...query } = useGetPostsByMemberId(route.params);
  const pull = usePullToRefresh(query.refetch);

  if (isLoading) return <PostItemSkeleton />;
  return (
    <List
      data={posts}
      renderItem={({ item }) => <PostItem post={item} />}
      getItemType={getItemType}
      ItemSeparatorComponent={ItemSeparatorComponent}
      contentContainerStyle={{ paddingBottom: bottom }}
      ListEmptyComponent={NoPosts}
      query={query}
      onEndReachedThreshold={0.3}
      {...pull}
    />
  );
}

const NoPosts = () => (
  <View style={styles.message}>
    <EmptyMessage title={t('post.noPosts')} description={t('post.noPostsDescription')} />
  </View>
);

const styles = StyleSheet.create({
  message: { marginTop: 20, paddingHorizontal: 20 },
});
