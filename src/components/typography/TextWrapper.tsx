import { isValidElement, type ReactNode, type Ref, useContext } from 'react';
import { Text, type TextProps, type TextStyle } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { getTextLabel } from '@/device/textLabel/getTextLabel';

import type { FontStyle, FontWeight } from './getFontFamily';
import { getTextStyle } from './getTextStyle';
import { TextGrowthContext } from './textGrowth';

export type TextStyleValues = {
  fontSize: number;
  lineHeight?: number;
  fontWeight?: FontWeight;
  fontStyle?: FontStyle;
  /** With its unit, as in "-0.08px"; it stays the same on every screen. */
  letterSpacing?: string;
};

export type TextColorAndPlace = {
  color?: string;
  textAlign?: TextStyle['textAlign'];
};

export type TextWrapperProps = TextStyleValues &
  TextColorAndPlace &
  TextProps & {
    ref?: Ref<Text>;
    textDecoration?: TextStyle['textDecorationLine'];
  };

/** What the text components accept besides the values that they set themselves. */
export type OtherTextProps = Partial<Omit<TextWrapperProps, 'ref'>>;

/** A text that can be pressed is a link to screen readers and to a browser's keyboard users. */
const pressable = {
  accessibilityRole: 'link' as const,
  onKeyDown: ({ key, currentTarget }: { key: string; currentTarget: { click: () => void } }) => {
    if (key === 'Enter') currentTarget.click();
  },
};

/** Records of the platform may have something else where a text belongs: it leaves a gap, and the screen stays. */
const isDrawable = (content: ReactNode): boolean =>
  Array.isArray(content)
    ? content.every(isDrawable)
    : !content || typeof content !== 'object' || isValidElement(content);

/** The base of every text: a face, a size for this screen, and the app's defaults. */
export function TextWrapper({
  fontSize,
  lineHeight,
  fontWeight,
  fontStyle,
  letterSpacing,
  color,
  textAlign,
  textDecoration,
  style,
  accessibilityLabel,
  children,
  ...textProps
}: TextWrapperProps) {
  const { labels } = useTheme();
  const maxFontSizeMultiplier = useContext(TextGrowthContext);
  const ownStyle = getTextStyle({
    fontSize,
    lineHeight,
    fontWeight,
    fontStyle,
    letterSpacing,
    color: color ?? labels.secondary,
    textAlign,
    textDecoration,
  });
  return (
    <Text
      maxFontSizeMultiplier={maxFontSizeMultiplier}
      {...(textProps.onPress && pressable)}
      {...textProps}
      accessibilityLabel={getTextLabel(accessibilityLabel, children)}
      style={[ownStyle, style]}
    >
      {isDrawable(children) && children}
    </Text>
  );
}
