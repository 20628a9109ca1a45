import { fireEvent, screen } from '@testing-library/react-native';
import { Modal, Text } from 'react-native';

import { renderWithTheme } from '../theme/renderWithTheme';
import { ActionSheetProvider } from './ActionSheetProvider';
import { useCustomActionSheet } from './useCustomActionSheet';

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

const onSelect = jest.fn();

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
  onSelect.mockClear();
  renderWithTheme(
    <ActionSheetProvider>
      <Asker />
    </ActionSheetProvider>,
  );
  fireEvent.press(screen.getByText('Ask'));
});

test('an answer may lead to the next question, and each is answered once', () => {
  fireEvent.press(screen.getByText('Delete'));
  expect(screen.getByText('Sure?')).toBeVisible();
  const yes = screen.getByText('Yes');
  fireEvent.press(yes);
  expect(screen.queryByText('Sure?')).toBeNull();
  expect(onSelect.mock.calls).toEqual([[0]]);
});

test("going back counts as 'cancel'", () => {
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(onSelect.mock.calls).toEqual([[1]]);
});
