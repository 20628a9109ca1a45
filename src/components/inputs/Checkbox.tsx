import { Pressable, StyleSheet } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';

import { CheckIcon } from '../icons/CheckIcon';

type CheckboxProps = {
  checked: boolean;
  onCheckmarkPress?: () => void;
  accessibilityLabel?: string;
  testID?: string;
};

export function Checkbox({ checked, onCheckmarkPress, accessibilityLabel, testID }: CheckboxProps) {
  const { grays, labels } = useTheme();
  return (
    <Pressable
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="checkbox"
      aria-checked={checked}
      hitSlop={10}
      onPress={() => onCheckmarkPress?.()}
      style={[
        styles.box,
        checked
          ? { borderColor: labels.primary, backgroundColor: labels.secondary }
          : { borderColor: grays.quaternary },
      ]}
      testID={testID}
    >
      {checked && <CheckIcon />}
    </Pressable>
  );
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
