import { getBrandLabel, isDarkColor, isTranslucent } from '../theme/colors';
import type { Theme } from '../theme/theme';

type PillLook = {
  theme: Theme;
  isSystemDark: boolean;
  isActive: boolean;
  fill: string;
  /** What the caller wishes for; a brand's own label colour goes before it. */
  textColor?: string;
};

export function getPillTextColor({
  theme,
  isSystemDark,
  isActive,
  fill,
  textColor,
}: PillLook): string {
  const { background, labels, invertedLabels } = theme;
  const brandLabel = isActive && fill === background.brand && getBrandLabel(theme, fill);
  if (brandLabel) return brandLabel;
  if (textColor) return textColor;

  // Through a translucent fill one sees the page, which is dark in the dark scheme only.
  const isFillDark = isSystemDark
    ? isTranslucent(fill) || isDarkColor(fill)
    : fill !== 'transparent' && isDarkColor(fill);
  const readable = isFillDark === isSystemDark ? labels : invertedLabels;
  return isActive ? readable.primary : readable.secondary;
}
