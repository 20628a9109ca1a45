import { fetchRequest } from '@/api/fetchRequest';
import { removeRecord } from '@/api/query/addAndRemoveRecord';
import apiClient from '@/api/query/apiClient';
import { useMutation } from '@/api/query/useMutation';
import { sayRefusal } from '@/api/sayRefusal';
import { getDeleteChatRoomMessageUrl } from '@/api/urls/chat';
import { useCommunityId } from '@/data/session/useCommunityId';

import { getAllMessagesKey, getChatRoomDetailsKey } from './messageKeys';
import type { ChatRoomMessage } from './records';

type Message = { chatRoomUuid: string; messageId: number };

/** The message stays in sight until the server has deleted it. */
export function useDeleteChatRoomMessage({ chatRoomUuid, messageId }: Message) {
  const communityId = useCommunityId();
  const { mutateAsync, isLoading } = useMutation(
    () =>
      fetchRequest(
        getDeleteChatRoomMessageUrl({ communityId, chatRoomUuid, messageId }),
        { method: 'DELETE' },
        true,
      ),
    {
      onSuccess() {
        const lists = getAllMessagesKey(communityId, chatRoomUuid);
        removeRecord<ChatRoomMessage>([lists], messageId);
        void apiClient.refetchQueries(getChatRoomDetailsKey(communityId, chatRoomUuid));
        void apiClient.invalidateQueries(lists);
        void apiClient.invalidateQueries(['get-messages', communityId]);
      },
      onError: sayRefusal,
    },
  );
  return { deleteChatMessage: () => mutateAsync(), isLoading };
}
