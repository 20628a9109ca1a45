import { fetchRequest } from '@/api/fetchRequest';
import apiClient from '@/api/query/apiClient';
import { useMutation } from '@/api/query/useMutation';
import { sayRefusal } from '@/api/sayRefusal';
import { getPinMessageUrl } from '@/api/urls/chat';
import { useCommunityId } from '@/data/session/useCommunityId';

import { getChatRoomDetailsKey, getChatRoomMessagesKey } from './messageKeys';
import type { ChatRoomDetails } from './messageQueries';
import type { ChatRoomMessage } from './records';

type Pin = { chatRoomUuid: string; chatMessage: ChatRoomMessage | null };

/** A room has one pinned message: pinning another takes its place. */
export function usePinMessage() {
  const communityId = useCommunityId();
  const { mutateAsync, isLoading } = useMutation(
    ({ chatRoomUuid, chatMessage }: Pin) =>
      fetchRequest(
        getPinMessageUrl({ communityId, chatRoomUuid }),
        { method: 'PUT', body: JSON.stringify({ pinned_message_id: chatMessage?.id ?? null }) },
        true,
      ),
    {
      scope: ({ chatRoomUuid }) => `pin-message-${chatRoomUuid}`,
      onSuccess(_answer, { chatRoomUuid, chatMessage }) {
        const details = getChatRoomDetailsKey(communityId, chatRoomUuid);
        apiClient.setQueryData<ChatRoomDetails>(
          details,
          (data) =>
            data?.chat_room && {
              ...data,
              chat_room: { ...data.chat_room, pinned_message: chatMessage },
            },
        );
        void apiClient.invalidateQueries(details);
        if (chatMessage) return;
        void apiClient.invalidateQueries(getChatRoomMessagesKey({ communityId, chatRoomUuid }));
      },
      onError: sayRefusal,
    },
  );
  return {
    pinMessage: (pin: { chatRoomUuid: string; chatMessage: ChatRoomMessage }) => mutateAsync(pin),
    unpinMessage: ({ chatRoomUuid }: { chatRoomUuid: string }) =>
      mutateAsync({ chatRoomUuid, chatMessage: null }),
    isPinning: isLoading,
  };
}
