import { act, render, screen } from '@testing-library/react-native';
import { AppState, Text } from 'react-native';

import { getChatRoomMessageTime } from './dates';
import { useAsOfNow } from './now';

const drawn = jest.fn();

function Age({ of }: { of: string }) {
  const age = useAsOfNow(() => getChatRoomMessageTime(of));
  drawn(age);
  return <Text>{age}</Text>;
}

const moveApp = (state: 'active' | 'background') =>
  jest.mocked(AppState.addEventListener).mock.calls.forEach(([, listener]) => listener(state));

test('what stands on the screen ages, and is drawn again only when its text changes', () => {
  jest.useFakeTimers({ now: new Date('2026-06-17T15:04:30') });
  render(
    <>
      <Age of="2026-06-17T15:04:20" />
      <Age of="2026-06-17T09:00:00" />
    </>,
  );
  for (const minute of [30, 60, 60]) act(() => jest.advanceTimersByTime(minute * 1000));
  expect(drawn.mock.calls.flat()).toEqual(['Just now', '9:00am', '1m', '2m']);

  // No timer runs while a phone keeps the app in the background.
  act(() => moveApp('background'));
  jest.setSystemTime(new Date('2026-06-17T18:10:10'));
  act(() => moveApp('active'));
  expect(screen.getByText('3:04pm')).toBeTruthy();
  jest.useRealTimers();
});
