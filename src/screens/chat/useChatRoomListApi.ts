import { usePagedList } from '@/api/query/usePagedList';
import { getChatRoomListUrl, getMessagesUrl } from '@/api/urls/chat';
import { useCommunityContext } from '@/contexts/CommunityContext';

import type { ChatRoom } from './records';

type Options = { enabled?: boolean; query?: string; onSuccess?: () => void };

/** The member's chat rooms, or those that a search text finds. */
export function useChatRoomListApi({ enabled = true, query = '', onSuccess }: Options) {
  const communityId = useCommunityContext().currentCommunity?.id ?? 0;
  const { records, ...list } = usePagedList<ChatRoom>(
    ['get-messages', communityId, query || undefined],
    (pageParam) =>
      query
        ? getChatRoomListUrl({ communityId, pageParam, query })
        : getMessagesUrl({ communityId, pageParam }),
    { enabled: enabled && communityId !== 0, onSuccess },
  );
  return { chatRoomList: records.filter((room) => room.last_message), ...list };
}
