import { colord } from 'colord';

import type { Theme } from '../theme/theme';

/** A readable colour for text on `background`, the branded button label first of all. */
export function getTextColorBasedOnBackground(
  { labels, invertedLabels }: Theme,
  background: string,
  isDarkMode: boolean,
  shouldSkipButtonLabel = false,
): string {
  if (!shouldSkipButtonLabel && labels.button) return labels.button;

  const color = colord(background);
  // Behind a transparent surface lies the screen, on which this colour is readable.
  if (background === 'transparent' || !color.isValid()) return labels.primary;
  return color.isDark() === isDarkMode ? labels.primary : invertedLabels.primary;
}
