import { fireEvent, screen } from '@testing-library/react-native';
import { Keyboard, Switch as PlatformSwitch, Text } from 'react-native';

import { renderWithTheme } from '../theme/renderWithTheme';
import { Pill } from './Pill';
import { SearchInput } from './SearchInput';
import { Switch } from './Switch';

const calls: string[] = [];
jest.mock('@/device/haptics/haptics', () => ({
  playHaptic: (kind: string) => calls.push(kind),
}));

test('cancel clears the search through its caller and closes the keyboard', () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  const onChangeText = jest.fn();
  renderWithTheme(
    <SearchInput placeholder="Search" onChangeText={onChangeText} style={{ fontSize: 30 }} />,
  );
  expect(screen.getByPlaceholderText('Search')).toHaveStyle({ fontSize: 17 });
  fireEvent(screen.getByPlaceholderText('Search'), 'focus');
  fireEvent.press(screen.getByText('Cancel'));
  expect(onChangeText).toHaveBeenCalledWith('');
  expect(dismiss).toHaveBeenCalled();
});

test("a tap on a pill's icon is a tap on the pill unless it has a meaning of its own", () => {
  const onPress = jest.fn();
  const onIconRightPress = jest.fn();
  const pill = { text: 'Design', iconRight: <Text>x</Text>, onPress };
  const { rerender } = renderWithTheme(<Pill {...pill} />);
  fireEvent.press(screen.getByText('x'));
  expect(onPress).toHaveBeenCalledTimes(1);

  rerender(<Pill {...pill} onIconRightPress={onIconRightPress} />);
  fireEvent.press(screen.getByText('x'));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(onIconRightPress).toHaveBeenCalledTimes(1);
});

test('a switch is felt before its caller hears of it', () => {
  renderWithTheme(
    <Switch value={false} onValueChange={(value) => void calls.push(`now ${value}`)} />,
  );
  fireEvent(screen.UNSAFE_getByType(PlatformSwitch), 'valueChange', true);
  expect(calls).toEqual(['light', 'now true']);
});
