import { colord, extend } from 'colord';
import a11yPlugin from 'colord/plugins/a11y';

extend([a11yPlugin]);

const COLOR_WITHOUT_TEXT = 'hsl(229, 84%, 63%)';

/** A colour of its own for every name, dark enough for white letters. */
export function stringToHslColor(text?: string | null, saturation = 66, lightness = 45): string {
  if (!text) return COLOR_WITHOUT_TEXT;

  const hue = ((hashOf(text) % 360) + 360) % 360;
  return darkenForWhiteText(`hsl(${hue}, ${saturation}%, ${lightness}%)`);
}

const darkened = new Map<string, string>();

/** Finds each colour once: lists draw an avatar in every row. */
function darkenForWhiteText(color: string): string {
  let readable = darkened.get(color) ?? color;
  while (!darkened.has(color) && !colord('#fff').isReadable(readable)) {
    readable = colord(readable).darken(0.025).toHslString();
  }
  darkened.set(color, readable);
  return readable;
}

function hashOf(text: string): number {
  let hash = 0;
  for (let index = 0; index < text.length; index++) {
    // Only the shifted term wraps to 32 bits.
    hash = text.charCodeAt(index) + ((hash << 5) - hash);
  }
  return hash;
}
