/*
 * Chooses fill and label colour of Button from theme, variant and disabled state. Both functions
 * are pure, so the component only merges their results.
 */
import type { ViewStyle } from 'react-native';

import { withOpacity } from '../theme/colors';
import type { Theme } from '../theme/theme';

export enum ButtonVariants {
  primary,
  secondary,
  plain,
  danger,
}

type ButtonLook = { theme: Theme; variant: ButtonVariants; isDisabled: boolean };

/**
 * Gives a style and not just a colour, because the secondary variant also needs a border. Danger
 * and plain ignore `backgroundColor`.
 */
export function getButtonFill({
  theme: { background, border, messaging },
  variant,
  isDisabled,
  backgroundColor,
}: ButtonLook & { backgroundColor?: string }): ViewStyle {
  switch (variant) {
    case ButtonVariants.primary: {
      const fill = backgroundColor || background.brand;
      return { backgroundColor: isDisabled ? withOpacity(fill, 0.6) : fill };
    }
    case ButtonVariants.secondary:
      return {
        backgroundColor: backgroundColor || 'transparent',
        borderWidth: 1,
        borderColor: isDisabled ? border.primary : border.secondary,
      };
    case ButtonVariants.danger:
      return { backgroundColor: messaging.red };
    default:
      return { backgroundColor: 'transparent' };
  }
}

/** Gives undefined for the usual colour of a text. */
export function getButtonLabelColor({
  theme: { grays },
  variant,
  isDisabled,
  textColor,
  isSystemDark,
}: ButtonLook & { textColor?: string; isSystemDark: boolean }): string | undefined {
  // Comes before `textColor`, which therefore gives way on a disabled button. Primary is left out
  // because its fill fades instead.
  if (isDisabled && variant !== ButtonVariants.primary) return grays.disabled;
  const isFilled = variant === ButtonVariants.primary || variant === ButtonVariants.danger;
  if (!isFilled) return textColor;
  return isSystemDark ? '#fff' : grays.senary;
}
