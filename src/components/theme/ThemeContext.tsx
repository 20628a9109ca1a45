import { type ReactNode, useLayoutEffect } from 'react';
import { useColorScheme } from 'react-native';

import { setNavigationBarButtons, setRootBackgroundColor } from '@/device/systemBars/systemBars';

import { getTheme, type BrandedColors } from './getTheme';
import { darkTheme, lightTheme } from './theme';
import { ThemeProvider } from './useTheme';

type ThemeContextProviderProps = {
  children: ReactNode;
  /** The colours of a branded build; other builds have none. */
  brandedColors?: BrandedColors;
};

export function ThemeContextProvider({ children, brandedColors }: ThemeContextProviderProps) {
  const isDark = useColorScheme() === 'dark';

  useLayoutEffect(() => paintSystemSurfaces(isDark), [isDark]);

  return <ThemeProvider theme={getTheme(isDark, brandedColors)}>{children}</ThemeProvider>;
}

function paintSystemSurfaces(isDark: boolean) {
  const { background } = isDark ? darkTheme : lightTheme;
  setRootBackgroundColor(background.primary).catch((error: unknown) =>
    console.error('Error setting background color:', error),
  );
  try {
    setNavigationBarButtons(isDark ? 'light' : 'dark');
  } catch (error) {
    console.error('Error setting button style:', error);
  }
}
