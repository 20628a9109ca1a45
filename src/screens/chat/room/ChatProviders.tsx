import type { ReactNode } from 'react';

import { MessagingThemeContextProvider } from '@/components/theme/MessagingThemeContext';
import { GifBrowserProvider } from '@/richText/composer/gifs/GifBrowserProvider';

import { MessageActionsProvider } from '../actions/MessageActionsProvider';

/** What message cards and the composer need around them. */
export const ChatProviders = ({ children }: { children: ReactNode }) => (
  <GifBrowserProvider>
    <MessagingThemeContextProvider>
      <MessageActionsProvider>{children}</MessageActionsProvider>
    </MessagingThemeContextProvider>
  </GifBrowserProvider>
);
