import { NavigationContainerRefContext } from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { useSheet } from './useSheet';

jest.mock('@/device/haptics/haptics', () => ({ playHaptic: jest.fn() }));

let route = { key: 'room', params: { uuid: 'a' } };
const navigation = { getCurrentRoute: () => route } as never;
const InRoom = ({ children }: { children: ReactNode }) => (
  <NavigationContainerRefContext value={navigation}>{children}</NavigationContainerRefContext>
);

function setUp() {
  jest.useFakeTimers();
  const handle = { present: jest.fn(), dismiss: jest.fn(), close: jest.fn() };
  const { result } = renderHook(() => useSheet(), { wrapper: InRoom });
  result.current.sheet.current = handle;
  return { ...result.current, ...handle };
}

test('a sheet opens only over the screen on which it was asked for', () => {
  const { open, present } = setUp();
  open();
  jest.runAllTimers();
  expect(present).toHaveBeenCalledTimes(1);

  open();
  route = { key: 'room', params: { uuid: 'b' } };
  jest.runAllTimers();
  expect(present).toHaveBeenCalledTimes(1);
});

test('what comes late closes its own sheet, not the one that was opened since', () => {
  const { open, dismiss } = setUp();
  const closeFirst = open();
  const closeSecond = open();
  closeFirst();
  expect(dismiss).not.toHaveBeenCalled();
  closeSecond();
  expect(dismiss).toHaveBeenCalledTimes(1);
});
