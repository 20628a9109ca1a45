import type { ChatRoomMessage } from '@/data/chat/records';
import { useGetUnreadChatThreads, useMarkChatThreadAsRead } from '@/data/chat/threads';

import { useReadMark } from '../useReadMark';

/** Marks a thread read that is new to the member; `newestId` is that of the latest reply. */
export function useThreadReadMark(
  parent: ChatRoomMessage | null | undefined,
  { newestId }: { newestId: number | undefined },
) {
  const { markAsRead } = useMarkChatThreadAsRead();
  const { data: newThreadIds } = useGetUnreadChatThreads();
  const chatThreadId = parent?.chat_thread_id ?? 0;
  useReadMark(newThreadIds.includes(chatThreadId) && newestId, () => markAsRead({ chatThreadId }));
}
