import { findInList } from '@/api/ask';
import { fetchRequest } from '@/api/fetchRequest';
import { isUncertain, postOnce } from '@/api/lostAnswer';
import { removeRecord } from '@/api/query/addAndRemoveRecord';
import apiClient from '@/api/query/apiClient';
import { patchRecord } from '@/api/query/patchRecord';
import { useMutation } from '@/api/query/useMutation';
import { alertReason, sayRefusal } from '@/api/sayRefusal';
import {
  createChatRoomUrl,
  getMarkMessageAsUnread,
  getMessagesUrl,
  getRoomParticipantUrl,
  getRoomParticipantUrlV1,
} from '@/api/urls/chat';
import {
  useEngagementPoints,
  UserEngagementPointsPerAction,
} from '@/data/members/UserEngagementContext';
import { useCommunityId } from '@/data/session/useCommunityId';

import { ROOMS_KEY, UNREAD_ROOMS_KEY } from './keys';
import { getChatRoomDetailsKey } from './messageKeys';
import { getAllRooms } from './queries';
import { getReadMarkScope } from './readMarks';
import type { ChatRoom } from './records';
import { type ChatRoomDetailsForm, getRoomTexts, saveRoomTexts } from './roomTexts';

type OfParticipant = { chatParticipantId: number; chatRoomUuid: string };

/** The lists of rooms, searches included, and the count of the unread ones. */
function refetchRoomLists(communityId: number) {
  void apiClient.refetchQueries([ROOMS_KEY, communityId]);
  void apiClient.refetchQueries([UNREAD_ROOMS_KEY, communityId]);
}

/** Changes a room wherever it is held: in its own entry and in the lists. */
function patchRoom(
  communityId: number,
  chatRoomUuid: string,
  getFields: (room: ChatRoom) => Partial<ChatRoom>,
) {
  const isMeant = ({ uuid }: ChatRoom) => uuid === chatRoomUuid;
  return [
    // The server wraps the record.
    patchRecord([getChatRoomDetailsKey(communityId, chatRoomUuid)], isMeant, getFields, {
      within: 'chat_room',
    }),
    patchRecord([[ROOMS_KEY, communityId]], isMeant, getFields),
  ];
}

export function useMuteChatRoom({ chatParticipantId, chatRoomUuid }: OfParticipant) {
  const communityId = useCommunityId();
  const { mutateAsync, isLoading } = useMutation(
    ({ body }: { body: { muted: boolean } }) =>
      fetchRequest(
        getRoomParticipantUrl({ communityId, chatRoomUuid, chatParticipantId }),
        { method: 'PATCH', body: JSON.stringify(body) },
        true,
      ),
    {
      scope: () => `mute-${chatRoomUuid}`,
      optimistic: ({ body: { muted } }) =>
        patchRoom(communityId, chatRoomUuid, ({ current_participant: own }) =>
          own ? { current_participant: { ...own, muted } } : {},
        ),
      onSuccess: () => refetchRoomLists(communityId),
    },
  );
  return { muteChatRoom: mutateAsync, isLoading };
}

export function useLeaveChatRoom() {
  const communityId = useCommunityId();
  const { mutateAsync, isLoading } = useMutation(
    ({ chatParticipantId, chatRoomUuid }: OfParticipant) =>
      fetchRequest(
        getRoomParticipantUrlV1({ communityId, chatRoomUuid, chatParticipantId }),
        { method: 'DELETE' },
        true,
      ),
    {
      onSuccess(_answer, { chatRoomUuid }) {
        removeRecord<ChatRoom>([[ROOMS_KEY, communityId]], ({ uuid }) => uuid === chatRoomUuid);
        refetchRoomLists(communityId);
      },
      onError(error) {
        sayRefusal(error);
        if (isUncertain(error)) refetchRoomLists(communityId);
      },
    },
  );
  return { leaveChatRoom: mutateAsync, isLoading };
}

export function useMarkMessageAsUnread({ uuid }: { uuid: string }) {
  const communityId = useCommunityId();
  const { mutateAsync, isLoading } = useMutation(
    () => fetchRequest(getMarkMessageAsUnread({ communityId, uuid }), { method: 'PUT' }, true),
    {
      scope: () => getReadMarkScope(uuid),
      onSuccess: () => refetchRoomLists(communityId),
      onError: sayRefusal,
    },
  );
  return { markAsUnread: () => mutateAsync(), isLoading };
}

/** Optimistic update: shows the new texts at once. */
export function useEditChatRoomDetails({ chatRoomUuid }: { chatRoomUuid: string }) {
  const communityId = useCommunityId();
  const { mutateAsync, isLoading } = useMutation(
    (changes: Partial<ChatRoomDetailsForm>) =>
      saveRoomTexts({ communityId, chatRoomUuid }, changes),
    {
      scope: () => `edit-chat-room-${chatRoomUuid}`,
      optimistic: (changes) =>
        patchRoom(communityId, chatRoomUuid, (room) => {
          const { name, description } = { ...getRoomTexts(room), ...changes };
          return { chat_room_name: name, chat_room_description: description };
        }),
      refusal: false,
      onError: (error) => alertReason(error),
      onSuccess() {
        void apiClient.refetchQueries(getChatRoomDetailsKey(communityId, chatRoomUuid));
        refetchRoomLists(communityId);
      },
    },
  );
  return { editChatRoomDetails: mutateAsync, isLoading };
}

const getNewestRoomId = (communityId: number) =>
  Math.max(0, ...getAllRooms(communityId).map(({ id }) => id));

type NewChatRoom = { kind: 'direct' | 'group_chat'; community_member_ids: number[] };

/** Opens the room that two members have already, or makes a new one. */
export function useCreateChatRoom() {
  const communityId = useCommunityId();
  const addPoints = useEngagementPoints();
  const { mutateAsync, isLoading } = useMutation(
    ({ chatRoom }: { chatRoom: NewChatRoom }) => {
      const { kind, community_member_ids: ids } = chatRoom;
      const post = {
        url: createChatRoomUrl({ communityId }),
        body: JSON.stringify({ chat_room: chatRoom }),
        unwrap: ({ chat_room }: { chat_room?: ChatRoom }) => chat_room,
      };
      const newestId = getNewestRoomId(communityId);
      const findGroup = () =>
        findInList<ChatRoom>(
          getMessagesUrl({ communityId, pageParam: 1 }),
          (room) =>
            room.id > newestId &&
            !room.last_message &&
            room.chat_room_participants_count === ids.length + 1 &&
            room.other_participants_preview.every((one) => ids.includes(one.community_member_id)),
        );
      // Two members have one direct room, which the platform gives as often as it is asked.
      const openAgain = async () =>
        post.unwrap(
          await fetchRequest(post.url, { method: 'POST', body: post.body, isSilent: true }, true),
        );
      return postOnce<ChatRoom>(post, kind === 'direct' ? openAgain : findGroup);
    },
    {
      onSuccess() {
        refetchRoomLists(communityId);
        addPoints(UserEngagementPointsPerAction.CreatingADM);
      },
    },
  );
  return { createChatRoom: mutateAsync, isLoading };
}
