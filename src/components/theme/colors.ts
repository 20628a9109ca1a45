import { colord, extend } from 'colord';
import namesPlugin from 'colord/plugins/names';

import type { Theme } from './theme';

// Callers also name colours in words, as in "white".
extend([namesPlugin]);

export const withOpacity = (color: string, opacity: number) => colord(color).alpha(opacity).toHex();

/** By perceived brightness; how translucent a colour is plays no part, and "transparent" is dark. */
export const isDarkColor = (color: string) => colord(color).isDark();

/** Whether letters of the colour stand out at all; less than comfortable reading asks for. */
export const isVisibleOn = (color: string, fill: string) =>
  Math.abs(colord(color).brightness() - colord(fill).brightness()) > 0.2;

/** A brand chooses its label for its own colour; on other fills it may be white on white. */
export const getBrandLabel = ({ labels }: Theme, fill: string) =>
  labels.button && isVisibleOn(labels.button, fill) ? labels.button : undefined;

export const isTranslucent = (color: string) => colord(color).alpha() < 0.5;

/** How a filled control answers a finger: nearly black fills grow lighter, all others darker. */
export function pressedColor(color: string): string {
  const fill = colord(color);
  return (fill.brightness() < 0.1 ? fill.lighten(0.2) : fill.darken(0.08)).toHex();
}
