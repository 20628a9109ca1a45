import { act, fireEvent, screen } from '@testing-library/react-native';
import { Modal, Text } from 'react-native';

import { renderWithTheme } from '../theme/renderWithTheme';
import { ActionSheetProvider } from './ActionSheetProvider';
import { useCustomActionSheet } from './useCustomActionSheet';

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

const onSelect = jest.fn();
const settle = () => act(() => jest.advanceTimersByTime(500));

function Asker() {
  const { showActionSheet } = useCustomActionSheet();
  const askWhich = () =>
    showActionSheet({ options: ['Delete', 'Cancel'], cancelButtonIndex: 1 }, (index) => {
      if (index === 0) askAgain();
      else onSelect(index);
    });
  const askAgain = () =>
    showActionSheet({ title: 'Sure?', options: ['Yes', 'No'], cancelButtonIndex: 1 }, onSelect);
  return <Text onPress={askWhich}>Ask</Text>;
}

beforeEach(() => {
  jest.useFakeTimers();
  onSelect.mockClear();
  renderWithTheme(
    <ActionSheetProvider>
      <Asker />
    </ActionSheetProvider>,
  );
  fireEvent.press(screen.getByText('Ask'));
});

test('an answer may lead to the next question, and each is answered once', () => {
  settle();
  fireEvent.press(screen.getByText('Delete'));
  expect(screen.getByText('Sure?')).toBeVisible();
  settle();
  const yes = screen.getByText('Yes');
  fireEvent.press(yes);
  expect(screen.queryByText('Sure?')).toBeNull();
  expect(onSelect.mock.calls).toEqual([[0]]);
});

test('the second tap of a double tap answers no question', () => {
  fireEvent.press(screen.getByText('Delete'));
  fireEvent.press(screen.getByText('Yes'));
  expect(screen.getByText('Sure?')).toBeVisible();
  expect(onSelect).not.toHaveBeenCalled();
});

test("going back counts as 'cancel'", () => {
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(onSelect.mock.calls).toEqual([[1]]);
});
