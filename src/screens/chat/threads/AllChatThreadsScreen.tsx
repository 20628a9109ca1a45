import { RetryView } from '@/components/containers/RetryView';
import { useGetChatThreads, useGetUnreadChatThreads } from '@/data/chat/threads';

import { AllChatThreadsScreenSkeleton } from './AllChatThreadsScreenSkeleton';
import { AllChatThreadsTemplate } from './AllChatThreadsTemplate';

/** The threads that the member wrote in or was mentioned in. */
export function AllChatThreadsScreen() {
  const { threads, isLoading, ...list } = useGetChatThreads();
  const { data: unreadChatThreadsIds } = useGetUnreadChatThreads();
  if (isLoading) return <AllChatThreadsScreenSkeleton />;
  if (list.hasFailed) return <RetryView onRetry={() => void list.refetch()} />;
  return (
    <AllChatThreadsTemplate
      threads={threads}
      unreadChatThreadsIds={unreadChatThreadsIds}
      fetchNextPage={list.fetchNextPage}
      isRefetching={list.isRefetching}
      isFetchingNextPage={list.isFetchingNextPage}
      refetch={list.refetch}
    />
  );
}
