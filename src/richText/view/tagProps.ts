import type { TextStyle } from 'react-native';

/**
 * What the renderer of a tag is given: the tag's attributes, their names in lower case. Screens that
 * have a record in place of HTML build such a node themselves.
 */
export interface TagProps {
  tnode: { attributes: Readonly<Record<string, string | undefined>> };
}

/** Tags inside a text also learn how the text around them looks. */
export interface InlineTagProps extends TagProps {
  style?: TextStyle;
}

/** A value that the writer of the tag lacked arrives as one of these texts. */
const ABSENT_TEXTS = new Set(['undefined', 'null']);

export const readAttribute = (value: string | undefined): string =>
  value === undefined || ABSENT_TEXTS.has(value) ? '' : value;
