/*
 * Draws a ring and dot that show whether a row is chosen. It is a plain View without a press
 * handler or a role, so the row around it has to take the tap and tell the state.
 */
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';

/** At the end of a row that can be chosen. */
export function RadioMark({ isChecked }: { isChecked: boolean }) {
  const { background, grays, labels } = useTheme();
  return (
    <View
      style={[
        styles.ring,
        { borderColor: grays.primary },
        isChecked && { backgroundColor: labels.secondary },
      ]}
    >
      <View style={[styles.dot, isChecked && { backgroundColor: background.primary }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  ring: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 12,
  },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
