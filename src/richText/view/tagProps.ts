import type { TextStyle } from 'react-native';

import type { TagAttributes, TagName } from '@/richText/tags';

/**
 * What the renderer of a tag is given: the tag's attributes. Screens that have a record in place of
 * HTML build such a node themselves.
 */
export interface TagProps<Tag extends TagName> {
  tnode: { attributes: Readonly<Partial<Record<TagAttributes[Tag], string>>> };
}

/** Tags inside a text also learn how the text around them looks. */
export interface InlineTagProps<Tag extends TagName> extends TagProps<Tag> {
  style?: TextStyle;
}

/** A value that the writer of the tag lacked arrives as one of these texts. */
const ABSENT_TEXTS = new Set(['undefined', 'null']);

export const readAttribute = (value: string | undefined): string =>
  value === undefined || ABSENT_TEXTS.has(value) ? '' : value;
