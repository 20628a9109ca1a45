/*
 * Leads the banner through its states with a mocked update state. Each rerender keeps the same
 * mounted component, so what it remembers of a shown or dismissed banner carries over from step to
 * step.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { lightTheme } from '@/components/theme/theme';
import { ThemeProvider } from '@/components/theme/useTheme';
import { useUpdateState } from '@/device/updates/updates';

import { UpdateMonitor } from './UpdateMonitor';

jest.mock('@/device/updates/updates', () => ({ useUpdateState: jest.fn() }));
jest.mock('./useUpdateCheck', () => ({ useUpdateCheck: jest.fn() }));

const onUpdate = jest.fn();

/**
 * Sets the mock before the element is drawn, so the hook gives the new answer in that drawing.
 */
function monitor(isUpdateAvailable: boolean, isUpdating = false) {
  jest.mocked(useUpdateState).mockReturnValue({
    isUpdateAvailable,
    lastCheckForUpdateTimeSinceRestart: undefined,
  });
  return (
    <ThemeProvider theme={lightTheme}>
      <UpdateMonitor isUpdating={isUpdating} onUpdate={onUpdate} />
    </ThemeProvider>
  );
}

test('the banner offers an update, stays while it installs, and once dismissed never returns', () => {
  render(monitor(false));
  expect(screen.toJSON()).toBeNull();

  screen.rerender(monitor(true));
  fireEvent.press(screen.getByText('Tap to install update'));
  expect(onUpdate).toHaveBeenCalledTimes(1);

  screen.rerender(monitor(false, true));
  expect(screen.getByText('Updating...')).toBeTruthy();

  fireEvent.press(screen.getByLabelText('Close'));
  // The offer goes and comes back, as with a later release; the dismissal has to outlast both.
  screen.rerender(monitor(false));
  screen.rerender(monitor(true));
  expect(screen.toJSON()).toBeNull();
});
