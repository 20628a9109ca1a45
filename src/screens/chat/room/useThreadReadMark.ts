import type { ChatRoomMessage } from '@/data/chat/records';
import { useMarkChatThreadAsRead } from '@/data/chat/threads';
import type { useChatThreadWebSocket } from '@/data/chat/useRoomMessages';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';

import { useReadMark } from '../useReadMark';

type Replies = Pick<ReturnType<typeof useChatThreadWebSocket>, 'chatMessages' | 'newestId'>;

/** Only threads in which the member has written are listed for them as new. */
export function useThreadReadMark(
  parent: ChatRoomMessage | null | undefined,
  { chatMessages, newestId }: Replies,
) {
  const { markAsRead } = useMarkChatThreadAsRead();
  const memberId = useCommunityMemberContext().currentCommunityMember?.id;
  const chatThreadId = parent?.chat_thread_id ?? 0;
  const isOwn = ({ sender }: Pick<ChatRoomMessage, 'sender'>) =>
    sender?.community_member_id === memberId;
  const isListed = Boolean(chatThreadId && parent && [parent, ...chatMessages].some(isOwn));
  useReadMark(isListed && newestId, () => markAsRead({ chatThreadId }));
}
