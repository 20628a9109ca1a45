import { Text } from 'react-native';

import { scale } from '@/components/typography/scale';

const ONLY_TEXT = /^<span>([^<]+)<\/span>$/;
const CHARACTERS: Record<string, string> = { '&lt;': '<', '&gt;': '>', '&amp;': '&' };

/** The text of display HTML that is nothing but a line of it, as most messages are. */
export function readPlainMessage(html: string): string | undefined {
  const text = ONLY_TEXT.exec(html)?.[1]?.replace(/&(lt|gt|amp);/g, (sign) => CHARACTERS[sign]!);
  // Blanks at the ends, and several in a row, are for the renderer to drop.
  return text && !/^\s|\s$|\s\s|[\n\t]/.test(text) ? text : undefined;
}

/** Looks as the renderer draws it, at a tenth of the cost: lists of messages scroll fast. */
export const PlainMessage = ({ text, color }: { text: string; color: string }) => (
  <Text selectable={false} style={{ color, fontSize: scale(16), lineHeight: scale(24) }}>
    {text}
  </Text>
);
