/*
 * Renders both buttons and pins down how they differ while loading: one blocks presses and hides
 * its content, the other takes presses and removes it. A table then checks the disabled colours of
 * Button.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { renderWithTheme } from '../theme/renderWithTheme';
import { Button, ButtonVariants } from './Button';
import { RoundedButton } from './RoundedButton';

test('a loading RoundedButton ignores presses and keeps its content in place', () => {
  const onPress = jest.fn();
  renderWithTheme(<RoundedButton title="JOIN SPACE" onPress={onPress} isLoading />);
  fireEvent.press(screen.getByRole('button'));
  expect(onPress).not.toHaveBeenCalled();
  expect(screen.getByTestId('loading-content')).toHaveStyle({ opacity: 0 });
  expect(screen.getByText('Join space')).toBeOnTheScreen();
  expect(screen.getByTestId('spinner')).toBeOnTheScreen();
});

test('a loading Button shows only a spinner and still takes presses', () => {
  const onPress = jest.fn();
  renderWithTheme(<Button title="Follow" onPress={onPress} isLoading />);
  // Still found by name without its text, as the title also serves as accessibility label.
  fireEvent.press(screen.getByRole('button', { name: 'Follow' }));
  // Called with no arguments at all: the press event must not get through.
  expect(onPress).toHaveBeenCalledWith();
  expect(screen.queryByText('Follow')).toBeNull();
});

// The primary fill ends in `99` because 0.6 of 255 is 153.
test.each([
  [ButtonVariants.primary, { backgroundColor: '#506cf099' }, '#F0F3F5'],
  [ButtonVariants.danger, { backgroundColor: '#e02f2f' }, '#999999'],
  [ButtonVariants.secondary, { borderColor: '#e4e7eb' }, '#999999'],
])('a disabled Button of variant %i', (variant, fill, labelColor) => {
  renderWithTheme(<Button title="Send" variant={variant} isDisabled />);
  expect(screen.getByRole('button')).toHaveStyle(fill);
  expect(screen.getByText('Send')).toHaveStyle({ color: labelColor });
});
