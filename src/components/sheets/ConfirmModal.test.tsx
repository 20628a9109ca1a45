import { act, fireEvent, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';

import { renderWithTheme } from '../theme/renderWithTheme';
import { ConfirmModal } from './ConfirmModal';

test("going back counts as 'cancel'; both buttons wait while the answer is carried out", () => {
  jest.useFakeTimers();
  const onPressCancel = jest.fn();
  const onPressConfirm = jest.fn();
  renderWithTheme(
    <ConfirmModal isOpen isLoading onPressCancel={onPressCancel} onPressConfirm={onPressConfirm} />,
  );
  act(() => jest.advanceTimersByTime(500));
  fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
  fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
  expect(screen.getAllByTestId('spinner')).toHaveLength(2);
  expect(onPressConfirm).not.toHaveBeenCalled();
  expect(onPressCancel).not.toHaveBeenCalled();

  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(onPressCancel).toHaveBeenCalledTimes(1);
});
