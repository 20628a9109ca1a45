import { fetchRequest } from '@/api/fetchRequest';
import apiClient from '@/api/query/apiClient';
import { patchRecord } from '@/api/query/patchRecord';
import { useMutation } from '@/api/query/useMutation';
import { getReadAllMessagesInChatRoomUrl } from '@/api/urls/chat';
import { useCommunityId } from '@/data/session/useCommunityId';

import type { ChatRoom } from './records';

export function useMarkChatRoomAsRead() {
  const communityId = useCommunityId();
  const { mutateAsync, isLoading } = useMutation(
    ({ chatRoomUUID }: { chatRoomUUID: string }) =>
      // Nobody asked for it: an outage is told by what the member does ask for.
      fetchRequest(
        getReadAllMessagesInChatRoomUrl({ communityId, chatRoomUUID }),
        { method: 'POST', isSilent: true },
        true,
      ),
    {
      onSuccess(_answer, { chatRoomUUID }) {
        patchRecord<ChatRoom>(
          [['get-messages', communityId]],
          ({ uuid }) => uuid === chatRoomUUID,
          () => ({ unread_messages_count: 0 }),
        );
        void apiClient.invalidateQueries(['get-messages', communityId]);
        void apiClient.refetchQueries(['get-unread-chat-rooms', communityId]);
      },
    },
  );
  return { markChatRoomAsRead: mutateAsync, isLoading };
}
