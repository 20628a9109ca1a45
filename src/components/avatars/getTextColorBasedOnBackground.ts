import { colord } from 'colord';

import { getBrandLabel } from '../theme/colors';
import type { Theme } from '../theme/theme';

/** A readable colour for text on `background`, the branded button label first of all. */
export function getTextColorBasedOnBackground(
  theme: Theme,
  background: string,
  isDarkMode: boolean,
  shouldSkipButtonLabel = false,
): string {
  const { labels, invertedLabels } = theme;
  const brandLabel = shouldSkipButtonLabel ? undefined : getBrandLabel(theme, background);
  if (brandLabel) return brandLabel;

  const color = colord(background);
  // Behind a transparent surface lies the screen, on which this colour is readable.
  if (background === 'transparent' || !color.isValid()) return labels.primary;
  return color.isDark() === isDarkMode ? labels.primary : invertedLabels.primary;
}
