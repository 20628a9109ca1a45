import { focusManager } from '@tanstack/react-query';
import { useEffect } from 'react';

import { fetchRequest } from '@/api/fetchRequest';
import apiClient from '@/api/query/apiClient';
import { patchRecord } from '@/api/query/patchRecord';
import { useMutation } from '@/api/query/useMutation';
import { getReadAllMessagesInChatRoomUrl } from '@/api/urls/chat';
import { useCommunityId } from '@/data/session/useCommunityId';

import { ROOMS_KEY, UNREAD_ROOMS_KEY } from './keys';
import type { ChatRoom } from './records';

/** A room that was read and then marked unread stays unread. */
export const getReadMarkScope = (chatRoomUuid: string) => `read-mark-${chatRoomUuid}`;

export function useMarkChatRoomAsRead() {
  const communityId = useCommunityId();
  const { mutateAsync, isLoading } = useMutation(
    ({ chatRoomUUID }: { chatRoomUUID: string }) =>
      // Silent, because the member didn't ask for it.
      fetchRequest(
        getReadAllMessagesInChatRoomUrl({ communityId, chatRoomUUID }),
        { method: 'POST', isSilent: true },
        true,
      ),
    {
      scope: ({ chatRoomUUID }) => getReadMarkScope(chatRoomUUID),
      refusal: false,
      optimistic: ({ chatRoomUUID }) =>
        patchRecord<ChatRoom>(
          [[ROOMS_KEY, communityId]],
          ({ uuid }) => uuid === chatRoomUUID,
          () => ({ unread_messages_count: 0 }),
        ),
      onSettled() {
        void apiClient.invalidateQueries([ROOMS_KEY, communityId]);
        void apiClient.refetchQueries([UNREAD_ROOMS_KEY, communityId]);
      },
    },
  );
  return { markChatRoomAsRead: mutateAsync, isLoading };
}

const roomsInFront = new Set<string>();

/** Whether the member is looking at the room, whose screen then marks new messages read. */
export const isRoomInFront = (chatRoomUuid: string) =>
  roomsInFront.has(chatRoomUuid) && focusManager.isFocused();

export function useRoomInFront(chatRoomUuid: string | false) {
  useEffect(() => {
    if (!chatRoomUuid) return;
    roomsInFront.add(chatRoomUuid);
    return () => void roomsInFront.delete(chatRoomUuid);
  }, [chatRoomUuid]);
}
