import { RetryView } from '@/components/containers/RetryView';
import { PostItemSkeleton } from '@/components/skeleton/PostItemSkeleton';
import { useGetSpacesMemberById } from '@/data/members/activity';
import type { ScreenProps } from '@/routes/routes';

import { AccountSpaceListTemplate } from './AccountSpaceListTemplate';

/** The spaces that a member has joined. */
export function AccountSpaceListScreen({ route }: ScreenProps<'AccountSpaceListScreen'>) {
  const { spaces, isLoading, hasFailed, ...list } = useGetSpacesMemberById(route.params);
  if (isLoading) return <PostItemSkeleton backgroundColor="transparent" />;
  if (hasFailed) return <RetryView onRetry={() => void list.refetch()} />;
  return (
    <AccountSpaceListTemplate
      spaces={spaces}
      isFetchingNextPage={list.isFetchingNextPage}
      fetchNextPage={list.fetchNextPage}
    />
  );
}
