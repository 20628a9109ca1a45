import { StyleSheet, TouchableOpacity } from 'react-native';

import { SendIcon } from '@/components/icons/SendIcon';
import { useTheme } from '@/components/theme/useTheme';

type SendButtonProps = {
  disabled: boolean;
  /**
   * Draws it like a disabled button, but presses count: the app may not know of the first letters
   * yet.
   */
  isGrey: boolean;
  onPress: () => void;
};

/** Stands at the end of its row. */
export function SendButton({ disabled, isGrey, onPress }: SendButtonProps) {
  const { grays, labels } = useTheme();
  return (
    <TouchableOpacity
      accessibilityLabel="Send Comment"
      accessibilityRole="button"
      disabled={disabled}
      hitSlop={8}
      onPress={onPress}
      style={styles.button}
    >
      <SendIcon color={isGrey ? grays.quaternary : labels.secondary} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({ button: { marginLeft: 'auto' } });
