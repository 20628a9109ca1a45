import { createContext, type ReactNode, useContext, useLayoutEffect, useState } from 'react';
import { useColorScheme } from 'react-native';

import { setNavigationBarButtons, setRootBackgroundColor } from '@/device/systemBars/systemBars';

import { getTheme, type BrandedColors } from './getTheme';
import { darkTheme, lightTheme } from './theme';
import { ThemeProvider } from './useTheme';

type ThemeContextValue = { isDark: boolean; setIsDark?: (isDark: boolean) => void };

const ThemeContext = createContext<ThemeContextValue>({ isDark: false });

export const useThemeContext = () => useContext(ThemeContext);

type ThemeContextProviderProps = {
  children: ReactNode;
  /** The colours of a branded build; other builds have none. */
  brandedColors?: BrandedColors;
  isDefaultDark?: boolean;
  isLoadingApp?: boolean;
};

export function ThemeContextProvider({
  children,
  brandedColors,
  isDefaultDark = false,
  isLoadingApp = false,
}: ThemeContextProviderProps) {
  const isSystemDark = useColorScheme() === 'dark';
  const [isDark, setIsDark] = useState(isDefaultDark || isSystemDark);

  // Before the next frame is drawn: the parts that follow the system's scheme change with it.
  useLayoutEffect(() => {
    setIsDark(isSystemDark);
    paintSystemSurfaces(isSystemDark);
  }, [isSystemDark]);

  return (
    <ThemeContext value={{ isDark, setIsDark }}>
      <ThemeProvider theme={getTheme(isDark, isLoadingApp ? undefined : brandedColors)}>
        {children}
      </ThemeProvider>
    </ThemeContext>
  );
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
