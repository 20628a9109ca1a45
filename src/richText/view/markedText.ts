/*
 * Reads the marks of a rich text and turns them into a text's look. The list that readMarks gets
 * from an escaped attribute is what the style and the display type are worked out from. Two pairs
 * of marks are treated apart, since their members compete for one property and would otherwise
 * replace one another.
 */
import type { TextStyle } from 'react-native';

import type { Theme } from '@/components/theme/theme';
import type { DisplayType } from '@/components/typography/displayStyles';
import type { TipTapMark } from '@/data/richText/records';

/** Texts and marks of the tag are written as "%u00e9" or "%e9"; other "%" stand for themselves. */
export const decodeLegacyEscapes = (text: string): string =>
  text.replace(/%u([\da-f]{4})|%([\da-f]{2})/gi, (_, wide?: string, narrow?: string) =>
    String.fromCharCode(parseInt(wide ?? narrow ?? '', 16)),
  );

/**
 * A missing attribute, broken JSON and JSON that is no array all give an empty list.
 */
export const readMarks = (marks: string | undefined): TipTapMark[] => {
  try {
    const parsed: unknown = JSON.parse(decodeLegacyEscapes(marks ?? '[]'));
    // The "?." lets a null entry be dropped alone; a throw here would lose the whole list to the
    // catch.
    return Array.isArray(parsed) ? parsed.filter((mark) => typeof mark?.type === 'string') : [];
  } catch {
    return [];
  }
};

const hasMarks = (marks: TipTapMark[], ...types: string[]) =>
  types.every((type) => marks.some((mark) => mark.type === type));

export const checkIfMarksContainsStrikeAndUnderline = (marks: TipTapMark[]) =>
  hasMarks(marks, 'strike', 'underline');

export const checkIfMarksContainsBoldAndItalic = (marks: TipTapMark[]) =>
  hasMarks(marks, 'bold', 'italic');

export const getStyleBasedOnMarks = (marks: TipTapMark[], theme: Theme): TextStyle => {
  const styles = new Map<string, TextStyle>([
    ['underline', { textDecorationLine: 'underline' }],
    ['bold', { fontWeight: 'bold' }],
    ['italic', { fontStyle: 'italic' }],
    ['strike', { textDecorationLine: 'line-through', textDecorationStyle: 'solid' }],
    ['link', { textDecorationColor: theme.background.brand }],
  ]);
  // Later marks overwrite earlier ones on the same property. A mark without a style gives
  // undefined, which Object.assign skips.
  const style: TextStyle = Object.assign({}, ...marks.map(({ type }) => styles.get(type)));
  // Both marks set textDecorationLine, so the merge alone would keep just the later line.
  return checkIfMarksContainsStrikeAndUnderline(marks)
    ? { ...style, textDecorationLine: 'underline line-through' }
    : style;
};

const TYPES_BY_MARK = new Map<string, DisplayType>([
  ['bold', 'body-bold'],
  ['italic', 'body-italic'],
  ['link', 'link'],
]);

export const getPropsBasedOnMarks = (marks: TipTapMark[]): { type?: DisplayType } => {
  if (checkIfMarksContainsBoldAndItalic(marks)) return { type: 'body-bold-italic' };
  // The last mark with a type wins: link, then bold gives "body-bold". With strike alone the list
  // is empty and the type undefined.
  const types = marks.map(({ type }) => TYPES_BY_MARK.get(type)).filter(Boolean);
  return { type: types.at(-1) };
};
