import { StyleSheet, TouchableOpacity } from 'react-native';

import { WhyDisabled } from '@/components/buttons/WhyDisabled';
import { SendIcon } from '@/components/icons/SendIcon';
import { useTheme } from '@/components/theme/useTheme';

type SendButtonProps = {
  /** Why nothing can be sent now. */
  disabledBy: string | false;
  /**
   * Draws it like a disabled button, but presses count: the app may not know of the first letters
   * yet.
   */
  isGrey: boolean;
  onPress: () => void;
};

/** Stands at the end of its row. */
export function SendButton({ disabledBy, isGrey, onPress }: SendButtonProps) {
  const { grays, labels } = useTheme();
  return (
    <WhyDisabled reason={disabledBy} style={styles.button}>
      <TouchableOpacity
        accessibilityLabel="Send Comment"
        accessibilityRole="button"
        disabled={Boolean(disabledBy)}
        hitSlop={8}
        onPress={onPress}
      >
        <SendIcon color={isGrey ? grays.quaternary : labels.secondary} />
      </TouchableOpacity>
    </WhyDisabled>
  );
}

const styles = StyleSheet.create({ button: { marginLeft: 'auto' } });
