import { StyleSheet, TouchableOpacity } from 'react-native';

import { CloseSmIcon } from '@/components/icons/CloseSmIcon';
import { useTheme } from '@/components/theme/useTheme';
import { t } from '@/i18n/translate';

type RemoveButtonProps = {
  /** From the tile's right edge; a negative value pushes the button out of the tile. */
  right: number;
  onPress: () => void;
};

/** Sits on the upper right corner of the tile that holds it. */
export function RemoveButton({ right, onPress }: RemoveButtonProps) {
  const { background, labels } = useTheme();
  return (
    <TouchableOpacity
      accessibilityLabel={t('controls.removeAttachment')}
      accessibilityRole="button"
      hitSlop={10}
      onPress={onPress}
      style={[styles.button, { right, backgroundColor: labels.secondary }]}
    >
      <CloseSmIcon color={background.primary} size={14} />
    </TouchableOpacity>
  );
}

const SIDE = 18;

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: -6,
    zIndex: 2,
    alignItems: 'center',
    justifyContent: 'center',
    width: SIDE,
    height: SIDE,
    borderRadius: SIDE / 2,
  },
});
