import type { ReactNode } from 'react';

import { ThemeProvider, useTheme } from './useTheme';

/** Chats keep one accent colour, also in builds with a brand colour of their own. */
const CHAT_BRAND_COLOR = '#4262F0';

export function MessagingThemeContextProvider({ children }: { children: ReactNode }) {
  const theme = useTheme();
  const chatTheme = { ...theme, background: { ...theme.background, brand: CHAT_BRAND_COLOR } };
  return <ThemeProvider theme={chatTheme}>{children}</ThemeProvider>;
}
