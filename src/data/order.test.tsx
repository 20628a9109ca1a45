/*
 * Checks that of two changes made in quick succession the later one decides what the platform
 * keeps, even when the earlier request is slow. `useChanges` gathers four such pairs from the chat
 * and space hooks, each with a `read` that asks the platform afresh instead of looking into the
 * cache. The table then runs each pair with its first request held back and compares what is read
 * with the result of the second change.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { getMessageDetailsUrl, getMessagesUrl } from '@/api/urls/chat';
import { getSpaceUrl } from '@/api/urls/spaces';
import { get, getList } from '@/testing/ask';
import { InApp, signInToPlatform } from '@/testing/platform';

import type { ChatRoomDetails } from './chat/messageQueries';
import { usePinMessage } from './chat/pins';
import { useMarkChatRoomAsRead } from './chat/readMarks';
import type { ChatRoom, ChatRoomMessage } from './chat/records';
import { useEditChatRoomDetails, useMarkMessageAsUnread } from './chat/roomMutations';
import { useCommunityMemberContext } from './session/CommunityMemberContext';
import type { Space } from './spaces/records';
import { useJoinSpace } from './spaces/useJoinSpace';
import { useLeaveSpace } from './spaces/useLeaveSpace';

jest.mock('@/device/toast/showToast');

const communityId = 1;
/** Open to all, joined by a few. */
const spaceId = 108;

/** Changes that a member makes one right after the other, and what they leave on the platform. */
function useChanges({ uuid, last_message }: ChatRoom) {
  const { editChatRoomDetails } = useEditChatRoomDetails({ chatRoomUuid: uuid });
  const { pinMessage, unpinMessage } = usePinMessage();
  const { markChatRoomAsRead } = useMarkChatRoomAsRead();
  const { markAsUnread } = useMarkMessageAsUnread({ uuid });
  const { joinSpace } = useJoinSpace({ spaceId });
  const { leaveSpace } = useLeaveSpace({ spaceId });
  // Returns a function instead of renaming at once, so that the test decides when both changes
  // start.
  const rename = (name: string) => () => editChatRoomDetails({ name, description: '' });
  const readRoom = async () =>
    (await get<ChatRoomDetails>(getMessageDetailsUrl({ communityId, chatRoomUuid: uuid })))
      .chat_room;
  const chatMessage = last_message as ChatRoomMessage;
  // Within each pair the second change undoes or overrides the first. If their requests changed
  // places, `read` would give the first one's result, such as 'First' as the room's name.
  return {
    isReady: Boolean(useCommunityMemberContext().currentCommunityMember),
    renamed: {
      changes: [rename('First'), rename('Second')],
      read: async () => (await readRoom())?.chat_room_name,
    },
    unpinned: {
      changes: [
        () => pinMessage({ chatRoomUuid: uuid, chatMessage }),
        () => unpinMessage({ chatRoomUuid: uuid }),
      ],
      // A room with no pinned message may leave the field out; null makes that comparable with the
      // table.
      read: async () => (await readRoom())?.pinned_message ?? null,
    },
    'marked unread': {
      changes: [() => markChatRoomAsRead({ chatRoomUUID: uuid }), markAsUnread],
      read: async () => (await readRoom())?.unread_messages_count,
    },
    left: {
      changes: [joinSpace, leaveSpace],
      read: async () => (await get<Space>(getSpaceUrl({ communityId, spaceId }))).is_member,
    },
  };
}

// Each row holds the pair's name, the state after its second change, and the HTTP method of the
// request to slow down.
test.each([
  ['renamed', 'Second', 'PATCH'],
  ['unpinned', null, 'PUT'],
  ['marked unread', 1, 'POST'],
  ['left', false, 'POST'],
] as const)(
  'the last tap counts, also when the first is slow: %s',
  async (kind, expected, method) => {
    const { fail } = await signInToPlatform('ben@kovalo.example');
    const rooms = await getList<ChatRoom>(getMessagesUrl({ communityId, pageParam: 1 }));
    const room = rooms.find(({ chat_room_name }) => chat_room_name === 'Coffee corner')!;
    const { result, unmount } = renderHook(() => useChanges(room), { wrapper: InApp });
    // The changes wait until the current member is loaded.
    await waitFor(() => expect(result.current.isReady).toBe(true));

    // Both changes come from one render, as with two taps before the screen is drawn again, so the
    // second cannot rely on values rendered after the first.
    const { changes, read } = result.current[kind];
    // One request is delayed by 100 ms. Sent side by side, the second change would arrive before
    // it and then be overwritten.
    await fail({ method, path: '/', delay: 100, times: 1 });
    // Both changes are started before either is awaited. Awaiting them in turn would put them in
    // order and prove nothing.
    await act(() => Promise.all(changes.map((change) => change())));
    expect(await read()).toEqual(expected);
    unmount();
  },
);
