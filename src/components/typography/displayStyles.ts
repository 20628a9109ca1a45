/*
 * Gives each display type a full set of text values, built once when the module loads. Display
 * looks a type up here and spreads the values in front of the caller's props, which can therefore
 * override them. The sizes are those before scaling; getTextStyle fits font size and line height
 * to the screen, but not the letter spacing.
 */
import type { TextStyleValues } from './TextWrapper';

export type DisplayType =
  | 'body'
  | 'body-italic'
  | 'body-bold'
  | 'body-bold-italic'
  | 'callout'
  | 'subhead-bold'
  | 'subhead-semibold'
  | 'subhead'
  | 'tagline'
  | 'tagline-semibold'
  | 'footnote-semibold'
  | 'footnote-medium'
  | 'footnote'
  | 'caption-semibold'
  | 'caption-medium'
  | 'caption'
  | 'caption-secondary'
  | 'link';

type DisplayStyle = Required<TextStyleValues>;

function style(
  fontSize: number,
  lineHeight: number,
  fontWeight: DisplayStyle['fontWeight'],
  letterSpacing: string,
  fontStyle: DisplayStyle['fontStyle'] = 'normal',
): DisplayStyle {
  return { fontSize, lineHeight, fontWeight, fontStyle, letterSpacing };
}

/**
 * Weights 500 and 600 share a face in getFontFamily, so caption-semibold and caption-medium look
 * the same, as do footnote-semibold and footnote-medium.
 */
export const displayStyles: Record<DisplayType, DisplayStyle> = {
  body: style(14, 20, '400', '-0.0816px'),
  'body-italic': style(14, 20, '400', '-0.0816px', 'italic'),
  'body-bold': style(16, 20, '700', '-0.0816px'),
  'body-bold-italic': style(14, 20, '700', '-0.0816px', 'italic'),
  callout: style(16, 19, '600', '-0.0768px'),
  'subhead-bold': style(14, 18, '700', '-0.072px'),
  'subhead-semibold': style(14, 18, '600', '-0.072px'),
  subhead: style(14, 18, '400', '-0.072px'),
  tagline: style(13, 15, '500', '-0.01px'),
  'tagline-semibold': style(13, 18, '600', '-0.01px'),
  'footnote-semibold': style(12, 15, '600', '-0.0624px'),
  'footnote-medium': style(12, 15, '500', '-0.0624px'),
  footnote: style(12, 15, '400', '-0.0416px'),
  'caption-semibold': style(12, 14, '600', '-0.0576px'),
  'caption-medium': style(12, 14, '500', '-0.0576px'),
  caption: style(12, 14, '400', '-0.0576px'),
  'caption-secondary': style(11, 13, '500', '-0.0352px'),
  link: style(14, 22, '500', '-0.0816px'),
};
