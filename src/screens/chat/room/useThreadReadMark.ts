import { useState } from 'react';

import type { ChatRoomMessage } from '@/data/chat/records';
import { useGetUnreadChatThreads, useMarkChatThreadAsRead } from '@/data/chat/threads';

import { useReadMark } from '../useReadMark';

/**
 * Marks a thread read that is new to the member, while its latest reply, `newestId`, is in sight. Gives
 * what the list tells of that.
 */
export function useThreadReadMark(
  parent: ChatRoomMessage | null | undefined,
  { newestId }: { newestId: number | undefined },
) {
  const [isAtNewest, setIsAtNewest] = useState(true);
  const { markAsRead } = useMarkChatThreadAsRead();
  const { data: newThreadIds } = useGetUnreadChatThreads();
  const chatThreadId = parent?.chat_thread_id ?? 0;
  const isNew = isAtNewest && newThreadIds.includes(chatThreadId);
  useReadMark(isNew && newestId, () => markAsRead({ chatThreadId }));
  return setIsAtNewest;
}
