import { act, render, renderHook, screen } from '@testing-library/react-native';
import * as ReactNative from 'react-native';

import { MessagingThemeContextProvider } from './MessagingThemeContext';
import { darkTheme, lightTheme } from './theme';
import { ThemeContextProvider, useThemeContext } from './ThemeContext';
import { useTheme } from './useTheme';

jest.mock('@/device/systemBars/systemBars', () => ({
  setRootBackgroundColor: jest.fn(async () => {}),
  setNavigationBarButtons: jest.fn(),
}));

function Colors() {
  const { background, labels } = useTheme();
  return (
    <ReactNative.Text>
      {background.brand} {background.button} {labels.button}
    </ReactNative.Text>
  );
}

test('a branded build has its own colours, but for chats, and follows the system scheme', async () => {
  const scheme = jest.spyOn(ReactNative, 'useColorScheme').mockReturnValue('light');
  const brandedColors = {
    brand_color_light_mode: '#111111',
    brand_color_dark_mode: '#222222',
    button_text_color_light: '#333333',
    button_text_color_dark: '#444444',
  };
  const app = () => (
    <ThemeContextProvider brandedColors={brandedColors}>
      <Colors />
      <MessagingThemeContextProvider>
        <Colors />
      </MessagingThemeContextProvider>
    </ThemeContextProvider>
  );
  render(app());
  expect(await screen.findByText('#111111 #000000 #333333')).toBeOnTheScreen();
  expect(screen.getByText('#4262F0 #000000 #333333')).toBeOnTheScreen();

  scheme.mockReturnValue('dark');
  screen.rerender(app());
  expect(await screen.findByText('#222222 #F0F3F5 #444444')).toBeOnTheScreen();
});

test('a scheme that was chosen holds until the system changes its own', () => {
  const scheme = jest.spyOn(ReactNative, 'useColorScheme').mockReturnValue('light');
  const { result, rerender } = renderHook(() => ({ ...useThemeContext(), theme: useTheme() }), {
    wrapper: ThemeContextProvider,
  });
  act(() => result.current.setIsDark?.(true));
  expect(result.current).toMatchObject({ isDark: true, theme: darkTheme });

  scheme.mockReturnValue('dark');
  rerender({});
  scheme.mockReturnValue('light');
  rerender({});
  expect(result.current).toMatchObject({ isDark: false, theme: lightTheme });
});
