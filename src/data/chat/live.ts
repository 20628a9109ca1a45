import apiClient from '@/api/query/apiClient';
import { flattenPages } from '@/api/query/paging';
import type { SocketEvent } from '@/data/session/socketEvents';
import { useCommunityId } from '@/data/session/useCommunityId';
import { useWebsocket } from '@/data/session/useWebsocket';

import { ROOMS_KEY, UNREAD_ROOMS_KEY } from './keys';
import { getThreadFeeds } from './messageKeys';
import { showNewMessage } from './newMessages';
import type { CachedRooms } from './queries';
import { isRoomInFront } from './readMarks';
import { applyRoomListEvent } from './roomListEvents';

const getFeeds = (communityId: number) => [
  [ROOMS_KEY, communityId],
  [UNREAD_ROOMS_KEY, communityId],
];

/** Keeps the member's lists of chat rooms and threads and the counts of the unread ones current. Mounted once. */
export function useLiveRoomList() {
  const communityId = useCommunityId();
  useWebsocket({
    channel: 'ChatRoomChannel',
    feeds: [...getFeeds(communityId), ...getThreadFeeds(communityId)],
    onMessageReceived: (event) => handleRoomListEvent(communityId, event),
  });
}

export function handleRoomListEvent(communityId: number, event: SocketEvent) {
  const message = event.event === 'newMessage' ? event.json_message : undefined;
  const lists: unknown[] = [ROOMS_KEY, communityId];
  // A new room belongs to the full list alone, not to the results of a search.
  if (event.event === 'chatRoomCreated') lists.push(undefined);
  apiClient.setQueriesData<CachedRooms>(lists, (data) => data && applyToPages(data, event));

  if (!message) return;
  showNewMessage(communityId, message);
  if (message.parent_message_id) {
    for (const key of getThreadFeeds(communityId)) apiClient.followEvent(key);
  }
  if (isRoomInFront(message.chat_room_uuid)) return;
  // The room may be on a page that isn't loaded.
  for (const key of getFeeds(communityId)) apiClient.followEvent(key);
}

/** Sorts the rooms across pages: all go to the first page until the next refetch. */
function applyToPages(data: CachedRooms, event: SocketEvent): CachedRooms {
  const rooms = applyRoomListEvent(flattenPages(data), event);
  return {
    ...data,
    pages: data.pages.map((page, index) => ({ ...page, records: index === 0 ? rooms : [] })),
  };
}
