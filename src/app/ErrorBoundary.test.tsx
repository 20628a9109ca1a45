/*
 * Checks that the boundary reports and announces what a child throws, and that Retry draws the
 * child again. Reporter and alert are mocks, so the test can read what they were given.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { captureMessage } from '@/config/crashReporting/crashReporting';
import { showAlert } from '@/device/alert/alert';

import { ErrorBoundary } from './ErrorBoundary';

jest.mock('@/config/crashReporting/crashReporting', () => ({ captureMessage: jest.fn() }));
jest.mock('@/device/alert/alert', () => ({ showAlert: jest.fn() }));

// An `Error` is reported by its message, another value as JSON.
test.each([
  [new Error('no such space'), 'no such space'],
  [{ code: 7 }, '{"code":7}'],
])('what a screen throws is reported and said, and the member can go on', (thrown, report) => {
  jest.spyOn(console, 'error').mockImplementation();
  let isBroken = true;
  function Screen() {
    if (isBroken) throw thrown;
    return <Text>Home</Text>;
  }
  render(
    <ErrorBoundary>
      <Screen />
    </ErrorBoundary>,
  );
  expect(captureMessage).toHaveBeenLastCalledWith(report);
  expect(showAlert).toHaveBeenLastCalledWith(expect.stringContaining('Something went wrong'));

  // Has to change before the press: Retry draws `Screen` again, which would otherwise throw once
  // more.
  isBroken = false;
  fireEvent.press(screen.getByLabelText('Retry'));
  expect(screen.getByText('Home')).toBeOnTheScreen();
});
