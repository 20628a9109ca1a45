import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { fetchRequest } from '@/api/fetchRequest';
import { queryClient } from '@/api/query/queryClient';
import { QueryClientProviderWrapper } from '@/api/query/QueryClientProviderWrapper';
import { RefusedError } from '@/api/RefusedError';
import { useCommunityContext } from '@/data/session/CommunityContext';
import type { SocketEvent } from '@/data/session/socketEvents';

import { handleRoomListEvent } from './live';
import type { CachedMessages } from './messagePaging';
import { useChatRoomListWebsocket, type CachedRooms } from './queries';
import type { ChatRoom, ChatRoomMessage } from './records';
import { applyRoomListEvent } from './roomListEvents';

jest.mock('@/data/session/CommunityContext', () => ({ useCommunityContext: jest.fn() }));
jest.mock('@/api/fetchRequest', () => ({
  fetchRequest: jest.fn(async (url: string) => mockAnswer(url)),
}));

/** The rooms that the platform has, by community; a search finds none. */
let rooms: Record<string, ChatRoom[]>;
function mockAnswer(url: string) {
  const community = /communit(?:y|ies)\/(\d+)/.exec(url)?.[1] ?? '';
  return { records: url.includes('query=') ? [] : rooms[community], page: 1 };
}

const at = (hour: number) => `2026-03-05T${String(hour).padStart(2, '0')}:00:00Z`;
const message = (id: number, hour = id, more: Partial<ChatRoomMessage> = {}) =>
  ({ id, created_at: at(hour), chat_room_uuid: 'room-1', ...more }) as ChatRoomMessage;
const room = (id: number, more: Partial<ChatRoom> = {}) =>
  ({
    id,
    uuid: `room-${id}`,
    last_message: message(id, 10 - id),
    unread_messages_count: 0,
    ...more,
  }) as ChatRoom;

const ids = (list: ChatRoom[]) => list.map(({ id }) => id);
const enter = (id: number) =>
  jest.mocked(useCommunityContext).mockReturnValue({ currentCommunity: { id } } as never);

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProviderWrapper client={queryClient}>{children}</QueryClientProviderWrapper>
);
const start = () =>
  renderHook(
    ({ searchText }: { searchText?: string }) => useChatRoomListWebsocket({ searchText }),
    {
      wrapper,
      initialProps: {},
    },
  );

beforeEach(() => {
  rooms = { 5: [room(1), room(2), room(3), room(4, { last_message: null })], 6: [] };
  enter(5);
});
afterEach(() => queryClient.clear());

const send = (event: SocketEvent) =>
  act(async () => {
    handleRoomListEvent(5, event);
    await new Promise((resolve) => setTimeout(resolve));
  });

test('live events reorder the list until the next answer replaces it', async () => {
  const { result } = start();
  await waitFor(() => expect(ids(result.current.chatRoomList)).toEqual([1, 2, 3]));
  await send({ event: 'chatRoomPinned', chat_room_id: 2, pinned_at: at(20) });
  await send({ event: 'chatRoomPinned', chat_room_id: 3, pinned_at: at(19) });
  expect(ids(result.current.chatRoomList)).toEqual([3, 2, 1]);
  await send({ event: 'chatRoomUnPinned', chat_room_id: 99 });
  expect(ids(result.current.chatRoomList)).toEqual([2, 3, 1]);
  await send({ event: 'chatRoomCreated', chat_room: room(5) });
  expect(ids(result.current.chatRoomList)).toEqual([5, 2, 3, 1]);
  rooms[5] = [];
  await act(() => result.current.refetch());
  await waitFor(() => expect(result.current.chatRoomList).toEqual([]));
});

test('a new message moves its room up and joins the cached messages once', async () => {
  const keyOf = (uuid: string) => ['get-chat-room-messages', 5, uuid, null, null];
  const page = (...records: ChatRoomMessage[]) => ({ records, has_next_page: false });
  queryClient.setQueryData(keyOf('room-3'), {
    pages: [page(message(8)), page(message(7))],
    pageParams: [0, 7],
  });
  const { result } = start();
  await waitFor(() => expect(ids(result.current.chatRoomList)).toEqual([1, 2, 3]));
  const received = message(9, 21, { chat_room_uuid: 'room-3' });
  act(() => handleRoomListEvent(5, { event: 'newMessage', json_message: received }));
  expect(queryClient.getQueryData<CachedRooms>(['get-messages', 5, null])?.pages).toEqual([
    expect.objectContaining({
      records: [
        { ...room(3), last_message: received, unread_messages_count: 1 },
        ...rooms[5]!.filter(({ id }) => id !== 3),
      ],
    }),
  ]);

  for (const json_message of [
    { ...message(8), chat_room_uuid: 'room-3', replies_count: 1 },
    { ...message(10), chat_room_uuid: 'room-3', parent_message_id: 8 },
    { ...message(11), chat_room_uuid: 'unknown' },
    message(12),
  ]) {
    await send({ event: 'newMessage', json_message });
  }
  const cached = queryClient.getQueryData<CachedMessages>(keyOf('room-3'));
  expect(cached?.pages.map(({ records }) => records.map(({ id }) => id))).toEqual([[8, 9], [7]]);
  expect(cached?.pages[0]?.records[0]?.replies_count).toBe(1);
  expect(cached?.pageParams).toEqual([0, 7]);
  expect(queryClient.getQueryState(keyOf('room-1'))).toBeUndefined();
});

test('a message in a room that is not loaded yet brings the room', async () => {
  const { result } = start();
  await waitFor(() => expect(ids(result.current.chatRoomList)).toEqual([1, 2, 3]));
  rooms[5] = [room(9), ...rooms[5]!];
  await send({ event: 'newMessage', json_message: message(20, 20, { chat_room_uuid: 'room-9' }) });
  await waitFor(() => expect(ids(result.current.chatRoomList)).toEqual([9, 1, 2, 3]));
});

test('the list stays while a search is loading, but not in another community', async () => {
  const { result, rerender } = start();
  await waitFor(() => expect(ids(result.current.chatRoomList)).toEqual([1, 2, 3]));
  rerender({ searchText: 'nobody' });
  expect(ids(result.current.chatRoomList)).toEqual([1, 2, 3]);
  await waitFor(() => expect(result.current.chatRoomList).toEqual([]));
  rerender({});
  expect(ids(result.current.chatRoomList)).toEqual([1, 2, 3]);
  enter(6);
  rerender({});
  expect(result.current.chatRoomList).toEqual([]);
  await waitFor(() => expect(result.current.isLoading).toBe(false));
});

test('a search that fails leaves the rooms', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const { result, rerender } = start();
  await waitFor(() => expect(ids(result.current.chatRoomList)).toEqual([1, 2, 3]));
  jest.mocked(fetchRequest).mockRejectedValueOnce(new RefusedError('No'));
  rerender({ searchText: 'some' });
  await waitFor(() => expect(result.current.isError).toBe(true));
  expect(ids(result.current.chatRoomList)).toEqual([1, 2, 3]);
});

test('events: a message counts as unread, a room created twice is listed once', () => {
  const [first] = applyRoomListEvent([room(1), room(2)], {
    event: 'newMessage',
    json_message: message(9, 21, { chat_room_uuid: 'room-2' }),
  });
  expect(first).toMatchObject({ id: 2, unread_messages_count: 1, last_message: { id: 9 } });
  const reply = message(9, 21, { chat_room_uuid: 'room-2', parent_message_id: 8 });
  const two = [room(1), room(2)];
  expect(applyRoomListEvent(two, { event: 'newMessage', json_message: reply })).toBe(two);
  const created = { event: 'chatRoomCreated', chat_room: room(3) } as const;
  expect(ids(applyRoomListEvent(applyRoomListEvent([room(1)], created), created))).toEqual([3, 1]);
});
