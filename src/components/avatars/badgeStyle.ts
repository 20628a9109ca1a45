/*
 * Maps each badge style to a colour of the given theme. 'brand' and 'black' both use the button
 * colour, but only 'brand' has a fallback.
 */
import type { Theme } from '../theme/theme';

export type BadgeStyle = 'brand' | 'red' | 'gray' | 'black' | 'primary' | 'blue' | 'quaternary';

export function getBadgeStyle({ background, grays, messaging }: Theme): Record<BadgeStyle, string> {
  return {
    brand: background.button || background.brand,
    red: messaging.red,
    gray: grays.quinary,
    black: background.button,
    primary: background.primary,
    blue: messaging.blue,
    quaternary: grays.quaternary,
  };
}
