/*
 * Presses the button three times against a calendar that refuses the first entry and accepts later
 * ones, to check that a failure allows another try and a success does not.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import type { Post } from '@/data/posts/records';
import { openCalendar } from '@/device/calendar/calendar';

import { ConfirmationButton } from './ConfirmationButton';

jest.mock('@/config/crashReporting/crashReporting');
jest.mock('@/data/links/useOpenUrl', () => ({ useOpenUrl: () => ({}) }));
jest.mock('@/device/alert/alert');
jest.mock('@/device/toast/showToast');
jest.mock('@/device/calendar/calendar', () => ({
  requestCalendarPermission: async () => 'granted',
  openCalendar: jest.fn(),
}));

test('a double tap adds an event to the calendar once, and a refused one may be tried again', async () => {
  const addEntry = jest.fn().mockRejectedValueOnce(new Error('Full')).mockResolvedValue(undefined);
  jest.mocked(openCalendar).mockResolvedValue({ addEntry });
  const onDone = jest.fn();
  const settings = { starts_at: '2030-01-01T10:00:00Z', ends_at: '2030-01-01T11:00:00Z' };
  render(
    <ConfirmationButton post={{ event_setting_attributes: settings } as Post} onDone={onDone} />,
  );
  // The async act lets the promises behind a press settle before the next line looks at the
  // result.
  const tap = () => act(async () => fireEvent.press(screen.getByRole('button')));
  await tap();
  expect(onDone).not.toHaveBeenCalled();
  await tap();
  // The second press succeeded and left the button loading, so this one must not reach addEntry:
  // two calls in all, one refused and one accepted.
  await tap();
  expect(addEntry).toHaveBeenCalledTimes(2);
  expect(onDone).toHaveBeenCalledTimes(1);
});
