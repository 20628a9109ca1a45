import apiClient from '@/api/query/apiClient';
import { queryClient } from '@/api/query/queryClient';

import { getChatRoomMessagesKey } from './messageKeys';
import type { CachedMessages } from './messagePaging';
import type { ChatRoomMessage } from './records';
import { handleRoomEvent } from './roomEvents';

const room = { communityId: 5, chatRoomUuid: 'r-1' };
const message = (id: number, more: Partial<ChatRoomMessage> = {}) =>
  ({ id, chat_room_uuid: 'r-1', sender: { id }, ...more }) as ChatRoomMessage;
const page = (ids: number[], has_next_page = false) => ({
  records: ids.map((id) => message(id)),
  first_id: ids[0]!,
  last_id: ids.at(-1)!,
  has_previous_page: false,
  has_next_page,
});

const main = getChatRoomMessagesKey(room);
const opened = getChatRoomMessagesKey({ ...room, messageId: 2 });
const thread = getChatRoomMessagesKey({ ...room, parentMessageId: 3 });
const hold = (key: readonly unknown[], ...pages: ReturnType<typeof page>[]) =>
  queryClient.setQueryData(key, { pages, pageParams: [null] });
const read = (key: readonly unknown[]) =>
  queryClient
    .getQueryData<CachedMessages>(key)
    ?.pages.flatMap(({ records }) => records)
    .toSorted((a, b) => a.id - b.id);
const idsIn = (key: readonly unknown[]) => read(key)?.map(({ id }) => id);

beforeEach(() => {
  hold(main, page([3, 4]), page([1, 2]));
  hold(opened, page([1, 2], true));
  hold(thread, page([31]));
});
afterEach(() => queryClient.clear());

test('a new message joins the lists that reach the newest ones', () => {
  handleRoomEvent(room, { event: 'newMessage', json_message: message(9) });
  handleRoomEvent(room, {
    event: 'newMessage',
    json_message: message(8, { chat_room_uuid: 'other' }),
  });
  expect([main, opened, thread].map(idsIn)).toEqual([[1, 2, 3, 4, 9], [1, 2], [31]]);
});

test('a reply joins its thread and counts at the message above it', () => {
  const json_message = message(9, { parent_message_id: 3, chat_thread_replies_count: 2 });
  handleRoomEvent(room, { event: 'newMessage', json_message });
  expect([main, thread].map(idsIn)).toEqual([
    [1, 2, 3, 4],
    [9, 31],
  ]);
  expect(read(main)?.[2]).toMatchObject({
    replies_count: 2,
    thread_participants_preview: [{ id: 9 }],
  });
});

test('a deleted reply leaves its thread, the count above it and those of new threads', () => {
  const follow = jest.spyOn(apiClient, 'followEvent');
  const parent_message = message(3, { replies_count: 0 });
  handleRoomEvent(room, { event: 'deletedMessage', id: 31, parent_message });
  expect([idsIn(thread), read(main)?.[2]?.replies_count]).toEqual([[], 0]);
  expect(follow).toHaveBeenCalledWith(['get-unread-chat-threads', 5]);
  handleRoomEvent(room, { event: 'deletedMessage', id: 2 });
  expect([main, opened].map(idsIn)).toEqual([[1, 3, 4], [1]]);
});
