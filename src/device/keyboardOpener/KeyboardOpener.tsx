import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { KeyboardController } from 'react-native-keyboard-controller';

import type { KeyboardOpenerProps } from './types';

/**
 * The keyboard doesn't come for a field that loses the focus at once, so this one keeps it for a
 * while.
 */
const TAKE_OVER_DELAY_MS = 100;

/** A page raises the keyboard only once somebody has touched it. Until then this field does. */
export function KeyboardOpener({ ref }: KeyboardOpenerProps) {
  const field = useRef<TextInput>(null);

  useImperativeHandle(ref, () => ({
    openFor(takeFocus) {
      if (KeyboardController.isVisible()) return takeFocus();
      field.current?.focus();
      setTimeout(takeFocus, TAKE_OVER_DELAY_MS);
    },
  }));
  return (
    <TextInput
      ref={field}
      caretHidden
      importantForAccessibility="no-hide-descendants"
      style={styles.field}
    />
  );
}

const styles = StyleSheet.create({
  // The field has a size because the system focuses none without.
  field: { position: 'absolute', width: 1, height: 1, opacity: 0, pointerEvents: 'none' },
});
