import { act, renderHook, waitFor } from '@testing-library/react-native';

import { getRoomIdentifier, readSocketEvent } from '@/api/socketFrames';
import { getStorageData } from '@/api/storage';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { openWebSocket } from '@/device/webSocket/openWebSocket';

import { useWebsocket } from './useWebsocket';

jest.mock('@/device/webSocket/openWebSocket', () => ({
  openWebSocket: jest.fn(() => ({ send: jest.fn(), close: jest.fn() })),
}));
jest.mock('@/data/session/CommunityMemberContext', () => ({
  useCommunityMemberContext: jest.fn(),
}));
jest.mock('@/api/storage', () => ({ getStorageData: jest.fn(async () => 'token') }));

const open = jest.mocked(openWebSocket);
const connection = (index: number) => open.mock.results[index]?.value as jest.Mocked<WebSocket>;
const signIn = (member: object | null) =>
  jest.mocked(useCommunityMemberContext).mockReturnValue({
    currentCommunityMember: member && { ...member },
  } as never);

beforeEach(() => {
  jest.clearAllMocks();
  signIn({ id: 42, name: 'Ana' });
});

const start = (identifier?: string) => {
  const received: string[] = [];
  const view = renderHook(
    ({ name }: { name: string }) =>
      useWebsocket({
        channel: 'NotificationChannel',
        identifier,
        onMessageReceived: ({ data }) => received.push(`${name} ${data}`),
      }),
    { initialProps: { name: 'first' } },
  );
  return { ...view, received };
};

test('one connection serves every drawing, and the latest handler hears the frames', async () => {
  const { received, rerender, unmount } = start();
  await waitFor(() => expect(open).toHaveBeenCalledTimes(1));
  const socket = connection(0);
  socket.onopen?.({} as Event);
  expect(socket.send).toHaveBeenCalledWith(
    String.raw`{"command":"subscribe","identifier":"{\"channel\":\"NotificationChannel\",\"community_member_id\": 42}"}`,
  );
  signIn({ id: 42, name: 'Ana' });
  rerender({ name: 'second' });
  act(() => socket.onmessage?.({ data: 'hello' } as MessageEvent));
  expect(received).toEqual(['second hello']);
  expect(open).toHaveBeenCalledTimes(1);

  signIn({ id: 43, name: 'Ana' });
  rerender({ name: 'third' });
  expect(socket.close).toHaveBeenCalled();
  expect(open).toHaveBeenCalledTimes(2);
  unmount();
  expect(connection(1).close).toHaveBeenCalled();
});

test.each([
  ['without a token', null, { id: 42 }],
  ['without a member', 'token', null],
])('%s there is no connection', async (_case, token, member) => {
  jest.mocked(getStorageData).mockResolvedValueOnce(token);
  signIn(member);
  const { result } = start();
  await act(async () => {});
  expect(open).not.toHaveBeenCalled();
  expect(result.current.ws).toBeNull();
});

test('a room has an identifier of its own', async () => {
  start(getRoomIdentifier('a-b'));
  await waitFor(() => expect(open).toHaveBeenCalled());
  connection(0).onopen?.({} as Event);
  const frame = JSON.parse(String(connection(0).send.mock.lastCall?.[0]));
  expect(frame.identifier).toBe('{"channel": "Chats::RoomChannel","chat_room_uuid": "a-b"}');
});

test.each([
  ['{"message":{"event":"newMessage","id":1}}', { event: 'newMessage', id: 1 }],
  ['{"type":"ping","message":1766}', undefined],
  ['{"type":"welcome"}', undefined],
  [undefined, undefined],
])('%s is read as %j', (data, event) => {
  expect(readSocketEvent({ data })).toEqual(event);
});
