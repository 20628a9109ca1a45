import { colord, extend } from 'colord';
import a11yPlugin from 'colord/plugins/a11y';

extend([a11yPlugin]);

const COLOR_WITHOUT_TEXT = 'hsl(229, 84%, 63%)';

/** A colour of its own for every name, dark enough for white letters. */
export function stringToHslColor(text?: string | null, saturation = 66, lightness = 45): string {
  if (!text) return COLOR_WITHOUT_TEXT;

  const hue = ((hashOf(text) % 360) + 360) % 360;
  let color = `hsl(${hue}, ${saturation}%, ${lightness}%)`;
  while (!colord('#fff').isReadable(color)) {
    color = colord(color).darken(0.025).toHslString();
  }
  return color;
}

function hashOf(text: string): number {
  let hash = 0;
  for (let index = 0; index < text.length; index++) {
    // Only the shifted term wraps to 32 bits.
    hash = text.charCodeAt(index) + ((hash << 5) - hash);
  }
  return hash;
}
