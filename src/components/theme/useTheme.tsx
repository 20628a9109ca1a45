/*
 * Hands the current theme down the tree by context; a component with no provider above it gets the
 * light theme.
 */
import { createContext, useContext, type ReactNode } from 'react';

import { lightTheme, type Theme } from './theme';

const ThemeValueContext = createContext<Theme>(lightTheme);

export const useTheme = () => useContext(ThemeValueContext);

export const ThemeProvider = ({ theme, children }: { theme: Theme; children: ReactNode }) => (
  <ThemeValueContext value={theme}>{children}</ThemeValueContext>
);
