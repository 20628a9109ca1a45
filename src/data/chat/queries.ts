import { isAnything } from '@/api/isAnswer';
import apiClient from '@/api/query/apiClient';
import { eachMinuteInSight } from '@/api/query/inSight';
import { flattenPages, type PagedQueryData, type PagedResponse } from '@/api/query/paging';
import { getChatRoomListUrl, getMessagesUrl, getUnreadChatRoomsUrl } from '@/api/urls/chat';
import { useCommunityId } from '@/data/session/useCommunityId';
import { useCommunityList, useCommunityQuery } from '@/data/session/useCommunityQuery';
import { usePlacesWithWords } from '@/data/writing/useHasWords';

import { ROOMS_KEY, UNREAD_ROOMS_KEY } from './keys';
import type { ChatRoom } from './records';

export type CachedRooms = PagedQueryData<PagedResponse<ChatRoom>>;

export const getAllRooms = (communityId: number) =>
  flattenPages(apiClient.getQueryData<CachedRooms>([ROOMS_KEY, communityId, undefined]));

type Options = { enabled?: boolean; query?: string };

/** The member's chat rooms, or those that a search text finds. */
export function useChatRoomListApi({ enabled, query = '' }: Options) {
  const currentId = useCommunityId();
  const { records, ...list } = useCommunityList<ChatRoom>(
    [ROOMS_KEY, query || undefined],
    (communityId, pageParam) =>
      query
        ? getChatRoomListUrl({ communityId, pageParam, query })
        : getMessagesUrl({ communityId, pageParam }),
    {
      enabled,
      refetchInterval: eachMinuteInSight,
      // The former results stay while another search loads, but not those of another community. An
      // empty result doesn't stay: the new search may find something.
      placeholderData: (rows, former) =>
        former?.queryKey[1] === currentId && flattenPages(rows).length > 0 ? rows : undefined,
    },
  );
  // A search that failed must not look like one that found nothing.
  const rooms = list.hasFailed ? getAllRooms(currentId) : records;
  // A room that was created a moment ago has no message yet. Its first one may be half written, and no
  // other way leads there.
  const empty = rooms.filter((room) => !room.last_message);
  const begun = usePlacesWithWords(empty.map(({ uuid }) => uuid));
  const chatRoomList = [
    ...empty.filter(({ uuid }) => begun.includes(uuid)),
    ...rooms.filter((room) => room.last_message),
  ];
  return { chatRoomList, ...list };
}

type ListOptions = { enabled?: boolean; searchText?: string };

/** The list that the messages tab shows; `useLiveRoomList` keeps it current. */
export const useChatRoomListWebsocket = ({ enabled, searchText }: ListOptions) =>
  useChatRoomListApi({ enabled, query: searchText });

type UnreadChatRooms = { chat_rooms?: unknown[] };

export function useGetUnreadChatRoomsCount(ofCommunity?: number) {
  const { data, isLoading, refetch } = useCommunityQuery<UnreadChatRooms>(
    [UNREAD_ROOMS_KEY],
    (communityId) => getUnreadChatRoomsUrl({ communityId }),
    { communityId: ofCommunity, refetchInterval: eachMinuteInSight, isAnswer: isAnything },
  );
  const unreadChatRoomsCount = data?.chat_rooms?.length ?? 0;
  return { unreadChatRoomsCount, isKnown: data !== undefined, isLoading, refetch };
}
