import { focusManager, onlineManager, QueryObserver } from '@tanstack/react-query';

import apiClient from '@/api/query/apiClient';
import { queryClient } from '@/api/query/queryClient';
import { RefusedError } from '@/api/RefusedError';
import { getStorageData } from '@/api/storage';
import { LateError } from '@/api/UnansweredError';
import { openWebSocket } from '@/device/webSocket/openWebSocket';

import { getRoomIdentifier } from './frames';
import { listen, sendTyping } from './listen';

jest.mock('@/device/webSocket/openWebSocket');
jest.mock('@/api/storage', () => ({ getStorageData: jest.fn(async () => 'token') }));

const ROOM = getRoomIdentifier('a-b');
const RANDOM = 0.5;

/** The sockets that were opened, the latest last. */
let sockets: FakeSocket[];

class FakeSocket {
  OPEN = 1;
  readyState = 0;
  onopen?: () => void;
  onmessage?: (frame: { data: string }) => void;
  onclose?: (event: object) => void;
  sent: string[] = [];
  send = (text: string) => this.sent.push(text);

  accept() {
    this.readyState = 1;
    this.onopen?.();
    this.receive({ type: 'confirm_subscription' });
  }
  receive = (frame: object) => this.onmessage?.({ data: JSON.stringify(frame) });
  close = () => {
    this.readyState = 3;
    this.onclose?.({ code: 1006 });
  };
}

const latest = () => sockets.at(-1)!;
const wait = (time: number) => jest.advanceTimersByTimeAsync(time);

function startListening(feeds: unknown[][] = []) {
  const events: string[] = [];
  const stop = listen(ROOM, {
    onMessage: ({ event }) => events.push(event),
    getFeeds: () => feeds,
  });
  return { events, stop };
}

let refetched: jest.SpyInstance;
beforeEach(() => {
  sockets = [];
  jest.mocked(openWebSocket).mockImplementation(() => {
    sockets.push(new FakeSocket());
    return latest() as never;
  });
  jest.useFakeTimers();
  jest.spyOn(Math, 'random').mockReturnValue(RANDOM);
  jest.spyOn(console, 'warn').mockImplementation();
  refetched = jest.spyOn(apiClient, 'followEvent').mockImplementation();
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
  onlineManager.setOnline(true);
  focusManager.setFocused(undefined);
});

test('all who listen to a subscription share one socket, until the last of them stops', async () => {
  const first = startListening();
  const second = startListening();
  await wait(0);
  expect(sockets).toHaveLength(1);
  latest().accept();
  latest().receive({ message: { event: 'typing' } });
  first.stop();
  latest().receive({ message: { event: 'stopTyping' } });
  expect([first.events, second.events]).toEqual([['typing'], ['typing', 'stopTyping']]);

  sendTyping(ROOM, { action: 'typing', community_id: 1, chat_room_uuid: 'a-b' });
  expect(latest().sent).toEqual([
    String.raw`{"command":"subscribe","identifier":"{\"channel\": \"Chats::RoomChannel\",\"chat_room_uuid\": \"a-b\"}"}`,
    String.raw`{"command":"message","identifier":"{\"channel\": \"Chats::RoomChannel\",\"chat_room_uuid\": \"a-b\"}","data":"{\"action\":\"typing\",\"community_id\":1,\"chat_room_uuid\":\"a-b\"}"}`,
  ]);
  second.stop();
  expect(latest().readyState).toBe(3);
  await wait(60_000);
  expect(sockets).toHaveLength(1);
});

test('a socket that opens after the last listener has left is closed, and asks for nothing', async () => {
  const { stop } = startListening();
  await wait(0);
  stop();
  latest().accept();
  expect(latest()).toMatchObject({ readyState: 3, sent: [] });
});

test('a line that dropped opens again, waiting longer each time, and then its lists are fetched once', async () => {
  const { stop } = startListening([['messages', 1], ['rooms']]);
  const other = startListening([['messages', 1]]);
  await wait(0);
  latest().accept();
  expect(refetched).not.toHaveBeenCalled();

  const waits = [1000, 2000, 4000, 8000, 16_000, 30_000, 30_000].map((most) => most * RANDOM);
  for (const [index, time] of waits.entries()) {
    latest().close();
    await wait(time - 1);
    expect(sockets).toHaveLength(index + 1);
    await wait(1);
    expect(sockets).toHaveLength(index + 2);
  }
  expect(refetched).not.toHaveBeenCalled();
  latest().accept();
  expect(refetched.mock.calls).toEqual([[['messages', 1]], [['rooms']]]);

  latest().close();
  await wait(1000 * RANDOM);
  expect(sockets).toHaveLength(waits.length + 2);
  stop();
  other.stop();
});

test('a line that is back asks again for what got no answer, and for nothing else', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const unanswered = jest.fn().mockRejectedValue(new LateError('No answer'));
  const refused = jest.fn().mockRejectedValue(new RefusedError('No'));
  const held = jest.fn(async () => 1);
  const requests = [unanswered, refused, held];
  const { stop } = startListening();
  const leave = requests.map((queryFn, index) =>
    new QueryObserver(queryClient, { queryKey: [index], queryFn }).subscribe(() => {}),
  );
  await wait(5000);
  requests.forEach((request) => request.mockClear());
  latest().close();
  await wait(1000);
  latest().accept();
  expect(requests.map(({ mock }) => mock.calls.length)).toEqual([1, 0, 0]);
  stop();
  leave.forEach((end) => end());
  queryClient.clear();
});

test.each([
  ['a network that returned', findNetwork, 2],
  ['the front, after a while in silence', () => comeToFront(20_000), 2],
  ['the front, from a short look elsewhere', () => comeToFront(5000), 1],
  ['a silence that nobody explains', () => hearPings(3000).then(() => wait(31_000)), 2],
  ['a platform that sends no pings', () => wait(60_000), 1],
  ['pings alone', hearPings, 1],
])('on %s', async (_case, happen, count) => {
  const { stop, events } = startListening();
  await wait(0);
  const [former] = sockets;
  former!.accept();
  await happen();
  await wait(1000);
  expect(sockets).toHaveLength(count);
  // What a replaced socket still delivers would come twice.
  if (count > 1) former!.receive({ message: { event: 'newMessage' } });
  expect(events).toEqual([]);
  stop();
});

async function findNetwork() {
  onlineManager.setOnline(false);
  await wait(100);
  onlineManager.setOnline(true);
}

async function comeToFront(away: number) {
  focusManager.setFocused(false);
  await wait(away);
  focusManager.setFocused(true);
}

async function hearPings(length = 60_000) {
  for (let time = 0; time < length; time += 3000) {
    latest().receive({ type: 'ping' });
    await wait(3000);
  }
}

test('a refused subscription is asked for again, in case the member was let in', async () => {
  const { stop } = startListening([['messages', 1]]);
  await wait(0);
  latest().receive({ type: 'reject_subscription' });
  await wait(1000);
  expect(sockets).toHaveLength(2);
  latest().accept();
  expect(refetched).toHaveBeenCalledWith(['messages', 1]);
  stop();
});

test('without a token nothing is opened', async () => {
  jest.mocked(getStorageData).mockResolvedValueOnce(null);
  const { stop } = startListening();
  await wait(60_000);
  expect(sockets).toHaveLength(0);
  expect(() => sendTyping(ROOM, { action: 'typing' } as never)).toThrow();
  stop();
});

test('a listener that fails or a broken frame keeps no event from the others', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const fail = () => {
    throw new Error('x');
  };
  const stopFailing = listen(ROOM, { onMessage: fail, getFeeds: () => [] });
  const { events, stop } = startListening();
  await wait(0);
  latest().accept();
  latest().onmessage?.({ data: '{' });
  latest().receive({ message: { event: 'typing' } });
  expect(events).toEqual(['typing']);
  expect(console.error).toHaveBeenCalledTimes(2);
  stop();
  stopFailing();
});
