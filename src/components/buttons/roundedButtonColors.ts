/*
 * Works out the colours of RoundedButton from theme, variant and disabled state. The label depends
 * on the fill: getTextColor has the fill computed again for the same look and takes whichever of
 * the theme's two labels stands out from it. Fading for the disabled state is applied last.
 */
import { getBrandLabel, isDarkColor, pressedColor, withOpacity } from '../theme/colors';
import type { Theme } from '../theme/theme';

export enum RoundedButtonVariants {
  primary,
  secondary,
  plain,
  danger,
  highlight,
  translucent,
}

type ButtonLook = {
  theme: Theme;
  variant: RoundedButtonVariants;
  isDisabled?: boolean;
  backgroundColor?: string;
};

const DISABLED_OPACITY = 0.6;

export function getBackgroundColor({
  theme,
  variant,
  isDisabled,
  backgroundColor,
}: ButtonLook): string {
  const { background, highlight, messaging, separators } = theme;
  switch (variant) {
    case RoundedButtonVariants.primary: {
      // An empty string falls through to the next choice, just as undefined does.
      const fill = backgroundColor || background.button || background.brand;
      return isDisabled ? withOpacity(fill, DISABLED_OPACITY) : fill;
    }
    case RoundedButtonVariants.secondary:
      return background.tertiary;
    case RoundedButtonVariants.danger:
      return messaging.red;
    case RoundedButtonVariants.translucent:
      return separators.translucent;
    case RoundedButtonVariants.highlight:
      return highlight.secondary;
    default:
      return 'transparent';
  }
}

export function getPressedBackgroundColor(theme: Theme, fill: string): string {
  return fill === 'transparent' ? theme.background.tertiary : pressedColor(fill);
}

/** Also the colour of the icon and of the spinner. */
export function getTextColor({
  labelColor,
  ...look
}: ButtonLook & { labelColor?: string }): string {
  const color = labelColor || getOwnTextColor(look);
  return look.isDisabled ? withOpacity(color, DISABLED_OPACITY) : color;
}

function getOwnTextColor(look: ButtonLook): string {
  const { labels, invertedLabels } = look.theme;
  switch (look.variant) {
    case RoundedButtonVariants.secondary:
    case RoundedButtonVariants.translucent:
      return labels.primary;
    case RoundedButtonVariants.primary: {
      // Without a brand label the case falls out of the switch to the contrast rule below.
      const brandLabel = getBrandLabel(look.theme, getBackgroundColor(look));
      if (brandLabel) return brandLabel;
    }
  }
  // Each theme has its near-white label in another place.
  const isFillDark = isDarkColor(getBackgroundColor(look));
  // In the light theme `labels.primary` is dark. On black both are dark, so the inverted `#F0F3F5`
  // is taken; on `#FDEDC2` they differ and `#191B1F` stays.
  return isFillDark === isDarkColor(labels.primary) ? invertedLabels.primary : labels.primary;
}
