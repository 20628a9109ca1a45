import { deleteRecord } from '@/api/deleteRecord';
import apiClient from '@/api/query/apiClient';
import { useMutation } from '@/api/query/useMutation';
import { sayRefusal } from '@/api/sayRefusal';
import { getDeleteChatRoomMessageUrl } from '@/api/urls/chat';
import { useCommunityId } from '@/data/session/useCommunityId';

import { forgetMessage } from './forgetMessage';
import { ROOMS_KEY } from './keys';

type Message = { chatRoomUuid: string; messageId: number };

/** No optimistic update: the message shows until the server has deleted it. */
export function useDeleteChatRoomMessage({ chatRoomUuid, messageId }: Message) {
  const communityId = useCommunityId();
  const { mutateAsync, isLoading } = useMutation(
    () => deleteRecord(getDeleteChatRoomMessageUrl({ communityId, chatRoomUuid, messageId })),
    {
      onSuccess() {
        forgetMessage({ communityId, chatRoomUuid, messageId });
        void apiClient.invalidateQueries([ROOMS_KEY, communityId]);
      },
      onError: sayRefusal,
    },
  );
  return { deleteChatMessage: () => mutateAsync(), isLoading };
}
