import { StyleSheet, type TextStyle } from 'react-native';

import { getFontFamily } from './getFontFamily';
import { scale } from './scale';
import type { TextColorAndPlace, TextStyleValues } from './TextWrapper';

type Look = TextStyleValues &
  TextColorAndPlace & { textDecoration?: TextStyle['textDecorationLine'] };

const known = new Map<string, TextStyle>();

/**
 * Memoises styles, so that texts that look alike share one object. A row of a list has a dozen
 * texts, and computing their styles is most of what they cost. A browser also creates CSS classes
 * for each new object.
 */
export function getTextStyle({
  fontSize,
  lineHeight,
  fontWeight,
  fontStyle = 'normal',
  letterSpacing = '0px',
  color,
  textAlign = 'center',
  textDecoration = 'none',
}: Look): TextStyle {
  // The screen's size may change, and with it all text sizes.
  const size = scale(fontSize);
  const key = `${size} ${lineHeight} ${fontWeight} ${fontStyle} ${letterSpacing} ${color} ${textAlign} ${textDecoration}`;
  let style = known.get(key);
  if (!style) {
    // No font weight is set: the weight lies in the face, and a system would embolden it once more.
    ({ style } = StyleSheet.create({
      style: {
        fontFamily: getFontFamily(fontWeight, fontStyle) ?? 'System',
        fontSize: size,
        fontStyle,
        letterSpacing: parseFloat(letterSpacing),
        lineHeight: lineHeight === undefined ? undefined : scale(lineHeight),
        color,
        textAlign,
        textDecorationLine: textDecoration,
        flexWrap: 'wrap',
        flexShrink: 1,
      },
    }));
    known.set(key, style);
  }
  return style;
}
