/*
 * Offers a checkbox that takes taps, and its bare mark for rows that take the tap themselves.
 * Neither keeps any state: a tap only calls the caller, and the mark changes when a new checked
 * value comes back.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';

import { CheckIcon } from '../icons/CheckIcon';

type CheckboxProps = {
  checked: boolean;
  /**
   * Without it a tap does nothing, though screen readers still meet a checkbox.
   */
  onCheckmarkPress?: () => void;
  accessibilityLabel?: string;
  testID?: string;
};

export function Checkbox({ checked, onCheckmarkPress, accessibilityLabel, testID }: CheckboxProps) {
  return (
    <Pressable
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="checkbox"
      aria-checked={checked}
      hitSlop={10}
      onPress={() => onCheckmarkPress?.()}
      testID={testID}
    >
      <CheckboxMark checked={checked} />
    </Pressable>
  );
}

/** For a row that is a checkbox as a whole. */
export function CheckboxMark({ checked }: { checked: boolean }) {
  const { grays, labels } = useTheme();
  // An empty box sets no background, so whatever lies behind it shows through.
  const colors = checked
    ? { borderColor: labels.primary, backgroundColor: labels.secondary }
    : { borderColor: grays.quaternary };
  return <View style={[styles.box, colors]}>{checked && <CheckIcon />}</View>;
}

const styles = StyleSheet.create({
  box: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
  },
});
