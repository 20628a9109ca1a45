import { fetchRequest } from '@/api/fetchRequest';
import { isAnything } from '@/api/isAnswer';
import { asList } from '@/api/query/asList';
import { useMutation } from '@/api/query/useMutation';
import {
  getChatThreadsUrl,
  getMarkChatThreadAsReadUrl,
  getUnreadChatThreadsUrl,
} from '@/api/urls/chat';
import { refetchNotificationCounts } from '@/data/notifications/refetchNotificationCounts';
import { useCommunityId } from '@/data/session/useCommunityId';
import { useCommunityList, useCommunityQuery } from '@/data/session/useCommunityQuery';

import { THREADS_KEY, UNREAD_THREADS_KEY } from './keys';
import type { ChatThread } from './records';

/** The threads that concern the member, in the server's order. */
export function useGetChatThreads() {
  const { records, ...list } = useCommunityList<ChatThread>(
    [THREADS_KEY],
    (communityId, pageParam) => getChatThreadsUrl({ communityId, pageParam }),
  );
  return { threads: records, ...list };
}

/** The ids of the threads with replies that the member has not read. */
export function useGetUnreadChatThreads() {
  const { data, isLoading } = useCommunityQuery<{ chat_thread_ids?: number[] }>(
    [UNREAD_THREADS_KEY],
    (communityId) => getUnreadChatThreadsUrl({ communityId }),
    { isAnswer: isAnything },
  );
  return { data: asList(data?.chat_thread_ids), isLoading };
}

export function useMarkChatThreadAsRead() {
  const communityId = useCommunityId();
  const { mutateAsync, isLoading } = useMutation(
    ({ chatThreadId }: { chatThreadId: number }) =>
      fetchRequest(
        getMarkChatThreadAsReadUrl({ communityId, chatThreadId }),
        { method: 'POST', isSilent: true },
        true,
      ),
    { onSuccess: () => refetchNotificationCounts(communityId) },
  );
  return { markAsRead: mutateAsync, isLoading };
}
