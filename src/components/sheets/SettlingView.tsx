import { useEffect, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

/** Longer than the slide-in animation, and than the pause between the taps of a double tap. */
const SETTLING_MS = 400;

/**
 * Ignores presses on a question until it has settled. The second tap of a double tap, or a second
 * press of a key, was meant for what was there before, and would answer it unread. A menu has none.
 */
export function SettlingView({ question, ...viewProps }: ViewProps & { question: unknown }) {
  const [settled, setSettled] = useState<unknown>();
  // The next question may take the place of this one.
  useEffect(() => {
    const timer = setTimeout(() => setSettled(question), SETTLING_MS);
    return () => clearTimeout(timer);
  }, [question]);
  return (
    <View
      tabIndex={-1}
      {...viewProps}
      pointerEvents={settled === question ? 'auto' : 'none'}
      style={styles.layer}
    />
  );
}

const styles = StyleSheet.create({
  // A browser would frame the whole screen.
  layer: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 },
});
