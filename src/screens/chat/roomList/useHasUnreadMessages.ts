import type { ChatRoom } from '@/data/chat/records';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';

/** False when the member wrote the last message, having read those before it. */
export function useHasUnreadMessages({ unread_messages_count, last_message }: ChatRoom): boolean {
  const { currentCommunityMember } = useCommunityMemberContext();
  const isOwnMessage = last_message?.sender?.community_member_id === currentCommunityMember?.id;
  return unread_messages_count > 0 && !isOwnMessage;
}
