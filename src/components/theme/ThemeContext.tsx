import { createContext, type ReactNode, useContext, useLayoutEffect, useState } from 'react';
import { useColorScheme } from 'react-native';
import { ThemeProvider } from 'styled-components/native';

import { setNavigationBarButtons, setRootBackgroundColor } from '@/device/systemBars/systemBars';

import { getTheme } from './getTheme';
import { darkTheme, lightTheme } from './theme';
import { useBrandedColors } from '@/data/session/useBrandedColors';

type ThemeContextValue = { isDark: boolean; setIsDark?: (isDark: boolean) => void };

const ThemeContext = createContext<ThemeContextValue>({ isDark: false });

export const useThemeContext = () => useContext(ThemeContext);

type ThemeContextProviderProps = {
  children: ReactNode;
  isDefaultDark?: boolean;
  isLoadingApp?: boolean;
};

export function ThemeContextProvider({
  children,
  isDefaultDark = false,
  isLoadingApp = false,
}: ThemeContextProviderProps) {
  const isSystemDark = useColorScheme() === 'dark';
  const [isDark, setIsDark] = useState(isDefaultDark || isSystemDark);
  const brandedColors = useBrandedColors();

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
