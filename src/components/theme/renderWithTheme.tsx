/*
 * Renders an element for tests inside a theme provider, which wraps later rerenders too, so the
 * theme stays in place.
 */
import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { lightTheme, type Theme } from './theme';
import { ThemeProvider } from './useTheme';

/** For tests. */
export const renderWithTheme = (element: ReactElement, theme: Theme = lightTheme) =>
  render(element, {
    wrapper: ({ children }) => <ThemeProvider theme={theme}>{children}</ThemeProvider>,
  });
