import { fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { useKeyboardState } from 'react-native-keyboard-controller';

import { renderWithTheme } from '@/components/theme/renderWithTheme';
import { scale } from '@/components/typography/scale';

import { InputWithMentions } from './InputWithMentions';

jest.mock('react-native-keyboard-controller', () => ({ useKeyboardState: jest.fn(() => 0) }));
jest.mock('react-native/Libraries/Utilities/useWindowDimensions', () => ({
  default: () => ({ width: 393, height: 800, fontScale: 1, scale: 2 }),
}));
jest.mock('@/data/mentions/queries', () => ({
  useMentionsApi: () => ({ mentions: [], isLoading: false }),
}));

const draw = (inputMarginBottom?: number) => {
  const onChangeText = jest.fn();
  renderWithTheme(
    <InputWithMentions
      accessibilityLabel="Text"
      value="Hi {@}[Ann](4)"
      onChangeText={onChangeText}
      inputMarginBottom={inputMarginBottom}
    />,
  );
  return { field: screen.getByLabelText('Text'), onChangeText };
};

test('a phone shows the name of a mention, and typing beside it keeps the mention', () => {
  const { field, onChangeText } = draw();
  expect(field).toHaveTextContent('Hi @Ann');
  fireEvent.changeText(field, 'Hi @Ann!');
  expect(onChangeText).toHaveBeenCalledWith('Hi {@}[Ann](4)!');
});

test.each([
  [0, 30, 422],
  [300, 30, 249.2],
  // Three lines always show.
  [500, 60, 3 * scale(20)],
])('above a keyboard %i high, with %i free, it grows to %d', (keyboard, free, height) => {
  jest.mocked(useKeyboardState).mockReturnValue(keyboard);
  const { maxHeight } = StyleSheet.flatten(draw(free).field.props.style);
  expect(maxHeight).toBeCloseTo(height);
});
