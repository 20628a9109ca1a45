import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Spinner } from '@/components/buttons/Spinner';
import { RetryView } from '@/components/containers/RetryView';
import { List } from '@/components/lists/List';
import { PostItemSkeleton } from '@/components/skeleton/PostItemSkeleton';
import { EmptyMessage } from '@/components/stacks/EmptyMessage';
import { ItemSeparatorComponent } from '@/components/stacks/ItemSeparatorComponent';
import { useGetPostsByMemberId } from '@/data/members/activity';
import { t } from '@/i18n/translate';
import type { ScreenProps } from '@/routes/routes';
import { getItemType } from '@/screens/shared/feed/getItemType';
import { PostItem } from '@/screens/shared/feed/PostItem';

/** What a member has posted in the community. */
export function AccountPostListScreen({ route }: ScreenProps<'AccountPostListScreen'>) {
  const { bottom } = useSafeAreaInsets();
  const { posts, isLoading, hasFailed, ...list } = useGetPostsByMemberId(route.params);
  const { hasNextPage, fetchNextPage, isFetchingNextPage, refetch, isRefetching } = list;

  if (isLoading) return <PostItemSkeleton />;
  if (hasFailed) return <RetryView onRetry={() => void refetch()} />;
  const isMoreComing = isFetchingNextPage || (posts.length === 0 && hasNextPage);
  return (
    <List
      data={posts}
      renderItem={({ item }) => <PostItem post={item} />}
      getItemType={getItemType}
      ItemSeparatorComponent={ItemSeparatorComponent}
      contentContainerStyle={{ paddingBottom: bottom }}
      ListEmptyComponent={hasNextPage ? null : NoPosts}
      ListFooterComponent={isMoreComing ? Footer : null}
      onEndReached={fetchNextPage}
      onEndReachedThreshold={0.3}
      refreshing={isRefetching}
      onRefresh={() => !isRefetching && void refetch()}
    />
  );
}

const NoPosts = () => (
  <View style={styles.message}>
    <EmptyMessage title={t('post.noPosts')} description={t('post.noPostsDescription')} />
  </View>
);

const Footer = () => (
  <View style={styles.footer}>
    <Spinner />
  </View>
);

const styles = StyleSheet.create({
  message: { marginTop: 20, paddingHorizontal: 20 },
  footer: { height: 100, paddingTop: 20 },
});
