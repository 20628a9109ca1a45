/*
 * Checks when an avatar swaps its picture for initials, and when a badge draws nothing at all.
 * Both are rendered inside a ThemeProvider with the light theme.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { ThemeProvider } from '@/components/theme/useTheme';

import { lightTheme } from '../theme/theme';
import { Badge } from './Badge';
import { PhotoProfile } from './PhotoProfile';

const avatar = (uri?: string) => (
  <ThemeProvider theme={lightTheme}>
    <PhotoProfile name="Ana Souza" source={{ uri }} />
  </ThemeProvider>
);

test('a picture that fails gives way to the initials until another address comes', () => {
  render(avatar('https://a.example/1.png'));
  // Initials are hidden from accessibility, so without includeHiddenElements this query would find
  // nothing in either case and prove nothing.
  expect(screen.queryByText('AS', { includeHiddenElements: true })).toBeNull();

  fireEvent(screen.getByTestId('Ana Souza-profile-image'), 'error', { nativeEvent: {} });
  expect(screen.getByText('AS', { includeHiddenElements: true })).toBeTruthy();

  // A failure counts for one picture only, so a new address gets its own try.
  screen.rerender(avatar('https://a.example/2.png'));
  expect(screen.queryByText('AS', { includeHiddenElements: true })).toBeNull();
  // An empty address counts as no picture: the initials come without any error event.
  screen.rerender(avatar(''));
  expect(screen.getByText('AS', { includeHiddenElements: true })).toBeTruthy();
});

test.each([
  [{ quantity: 0 }, null],
  [{}, null],
  [{ quantity: 0, hasToShowZero: true }, '0'],
  [{ quantity: 1500 }, '1500'],
])('a badge given %j shows %p', (props, text) => {
  render(
    <ThemeProvider theme={lightTheme}>
      <Badge {...props} />
    </ThemeProvider>,
  );
  if (text === null) expect(screen.toJSON()).toBeNull();
  else expect(screen.getByText(text)).toBeTruthy();
});
