/*
 * Draws a radio button that keeps no state of its own: the parent passes isChecked and changes it
 * in answer to onPress.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';

type RadioButtonProps = { accessibilityLabel: string; isChecked: boolean; onPress: () => void };

export function RadioButton({ accessibilityLabel, isChecked, onPress }: RadioButtonProps) {
  const { background, grays, labels } = useTheme();
  // The ring is 24 wide and hitSlop adds 10 on each side, which makes a touch area of 44 by 44.
  // Unchecked, the dot has no colour but still takes its place.
  return (
    <Pressable
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="radio"
      aria-checked={isChecked}
      hitSlop={10}
      onPress={onPress}
      style={[
        styles.ring,
        { borderColor: grays.primary },
        isChecked && { backgroundColor: labels.secondary },
      ]}
    >
      <View style={[styles.dot, isChecked && { backgroundColor: background.primary }]} />
    </Pressable>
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
