import { useGetChatThreads, useGetUnreadChatThreads } from '@/data/chat/threads';

import { AllChatThreadsScreenSkeleton } from './AllChatThreadsScreenSkeleton';
import { AllChatThreadsTemplate } from './AllChatThreadsTemplate';

/** The threads that the member wrote in or was mentioned in. */
export function AllChatThreadsScreen() {
  const { threads, isLoading, ...query } = useGetChatThreads();
  const { data: unreadChatThreadsIds } = useGetUnreadChatThreads();
  if (isLoading) return <AllChatThreadsScreenSkeleton />;
  return (
    <AllChatThreadsTemplate
      threads={threads}
      unreadChatThreadsIds={unreadChatThreadsIds}
      query={query}
    />
  );
}
