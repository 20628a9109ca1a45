import { Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';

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
  /** Hears of a press on the disabled button: whoever takes the text for sent would leave. */
  onPressDisabled: () => void;
};

/** Stands at the end of its row. */
export function SendButton({ disabled, isGrey, onPress, onPressDisabled }: SendButtonProps) {
  const { grays, labels } = useTheme();
  const button = (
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
  if (!disabled) return button;
  return (
    <View style={styles.button}>
      {button}
      {/* Above it: a browser keeps presses on a disabled button to itself. */}
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={onPressDisabled}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const styles = StyleSheet.create({ button: { marginLeft: 'auto' } });
