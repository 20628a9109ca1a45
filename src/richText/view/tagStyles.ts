import type { MixedStyleDeclaration } from '@native-html/render';
import { Appearance, PixelRatio } from 'react-native';

import { darkTheme, lightTheme } from '@/components/theme/theme';
import { scale } from '@/components/typography/scale';

/** Read once: a change of the system's scheme shows here after the app's next start. */
const { background, border } = Appearance.getColorScheme() === 'dark' ? darkTheme : lightTheme;

const heading = (fontSize: number): MixedStyleDeclaration => ({
  fontSize: scale(fontSize),
  lineHeight: scale(fontSize + 4),
  margin: 0,
});

export const RichTextTagStyles: Readonly<Record<string, MixedStyleDeclaration>> = {
  blockquote: {
    borderLeftWidth: 2,
    borderLeftColor: border.secondary,
    borderStyle: 'solid',
    paddingLeft: 10,
    marginLeft: 0,
    marginBottom: 16,
  },
  ol: {
    // Room for the numbers, which are as large as the device's letters.
    paddingLeft: 30 * PixelRatio.getFontScale(),
    marginLeft: -12,
    marginTop: 0,
    marginBottom: 16,
  },
  ul: { marginLeft: -18, marginTop: 0, marginBottom: 16 },
  li: { marginLeft: 8 },
  p: { marginTop: 0, marginBottom: 0 },
  a: { color: background.brand, fontWeight: '500', textDecorationLine: 'none' },
  pre: { paddingHorizontal: 16, paddingVertical: 12 },
  hr: { backgroundColor: border.primary },
  h1: heading(24),
  h2: heading(22),
  h3: heading(20),
};

const CODE_SIZE = scale(14);

/** The class that code blocks of a body carry. */
export const classesStyles: Readonly<Record<string, MixedStyleDeclaration>> = {
  'prism-code': {
    fontFamily: 'monospace',
    borderRadius: 10,
    fontSize: CODE_SIZE,
    lineHeight: CODE_SIZE * 1.6,
    flexShrink: 0,
  },
};
