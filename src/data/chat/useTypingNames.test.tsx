import { act, renderHook } from '@testing-library/react-native';

import type { SocketEvent } from '@/data/session/socketEvents';

import { useTypingNames } from './useTypingNames';

const typing = (name: string): SocketEvent => ({
  event: 'typing',
  chat_room_participant_name: name,
});
const typingIn = (parent_message_id: number | null) => ({
  ...typing(`Member ${parent_message_id}`),
  parent_message_id,
});
const message = (name: string) =>
  ({ event: 'newMessage', json_message: { sender: { name } } }) as SocketEvent;

test('a name goes with its message, with the notice of the end, or after a while', () => {
  jest.useFakeTimers();
  const { result, unmount } = renderHook(() => useTypingNames());
  const hear = (event: SocketEvent) => act(() => result.current.handleTypingEvent(event));
  hear(typing('Ben'));
  hear(typing('Chiara'));
  hear(typing('Dev'));
  hear(message('Ben'));
  expect(result.current.names).toEqual(['Chiara', 'Dev']);
  hear({ event: 'stopTyping', chat_room_participant_name: 'Dev' });
  expect(result.current.names).toEqual(['Chiara']);
  act(() => jest.advanceTimersByTime(8000));
  expect(result.current.names).toEqual([]);
  unmount();
  jest.useRealTimers();
});

test.each([
  ['a room', undefined, ['Member null', 'Ben']],
  ['a thread', 7, ['Member 7', 'Ben']],
])('%s shows who types in it, and those of whom nobody says where', (_name, parentId, names) => {
  const { result, unmount } = renderHook(() => useTypingNames(parentId));
  for (const event of [typingIn(null), typingIn(7), typingIn(8), typing('Ben')]) {
    act(() => result.current.handleTypingEvent(event));
  }
  expect(result.current.names).toEqual(names);
  unmount();
});
