import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

/**
 * A tap that no control inside takes closes the keyboard. The content fills the screen, and scrolls
 * on one that is too low for it.
 */
export function DismissKeyboard({ children }: { children: ReactNode }) {
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ flexGrow: 1 }}>
      {children}
    </ScrollView>
  );
}
