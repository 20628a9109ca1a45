import { asText } from '@/utils/asText';

const COLOR_WITHOUT_TEXT = 'hsl(229, 84%, 63%)';

/** A colour of its own for every name, dark enough for white letters. */
export function stringToHslColor(name?: string | null, saturation = 66, lightness = 45): string {
  const text = asText(name);
  if (!text) return COLOR_WITHOUT_TEXT;
  const hue = ((hashOf(text) % 360) + 360) % 360;
  let readable = lightness;
  while (getContrastToWhite(hue, saturation, readable) < READABLE_CONTRAST) {
    readable = Math.round(readable - 2.5);
  }
  return `hsl(${hue}, ${saturation}%, ${readable}%)`;
}

/** What WCAG asks for letters of usual size. */
const READABLE_CONTRAST = 4.5;

/**
 * By plain numbers, as lists draw an avatar in every row: a colour library would write and read
 * each candidate as text.
 */
function getContrastToWhite(hue: number, saturation: number, lightness: number) {
  const light = lightness / 100;
  const spread = (saturation / 100) * Math.min(light, 1 - light);
  const getPart = (offset: number) => {
    const place = (offset + hue / 30) % 12;
    const exact = light - spread * Math.max(-1, Math.min(place - 3, 9 - place, 1));
    // As a screen shows it.
    const part = Math.round(255 * exact) / 255;
    return part <= 0.03928 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
  };
  return 1.05 / (0.2126 * getPart(0) + 0.7152 * getPart(8) + 0.0722 * getPart(4) + 0.05);
}

function hashOf(text: string): number {
  let hash = 0;
  for (let index = 0; index < text.length; index++) {
    // Only the shifted term wraps to 32 bits.
    hash = text.charCodeAt(index) + ((hash << 5) - hash);
  }
  return hash;
}
