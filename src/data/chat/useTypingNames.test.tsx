import { act, renderHook } from '@testing-library/react-native';

import type { SocketEvent } from '@/data/session/socketEvents';

import { useTypingNames } from './useTypingNames';

const typing = (name: string): SocketEvent => ({
  event: 'typing',
  chat_room_participant_name: name,
});
const message = (name: string) =>
  ({ event: 'newMessage', json_message: { sender: { name } } }) as SocketEvent;

test('a name goes with its message, with the notice of the end, or after a while', () => {
  jest.useFakeTimers();
  const { result, unmount } = renderHook(useTypingNames);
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
