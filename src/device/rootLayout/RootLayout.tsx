/*
 * Wraps the app's children in the keyboard provider and, inside that, a gesture root that fills
 * the screen and paints the given background colour behind them.
 */
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';

import type { RootLayoutProps } from './types';

/** The outermost view: keyboard-aware layouts and gestures work beneath it. */
export function RootLayout({ backgroundColor, children }: RootLayoutProps) {
  return (
    <KeyboardProvider navigationBarTranslucent statusBarTranslucent>
      <GestureHandlerRootView style={{ flex: 1, backgroundColor }}>
        {children}
      </GestureHandlerRootView>
    </KeyboardProvider>
  );
}
