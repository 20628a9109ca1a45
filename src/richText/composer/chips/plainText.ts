import { removeHtmlTags } from '@/data/richText/editorText';

import type { EditorHtml } from '../editorTypes';

export const containsMention = (html: EditorHtml, text: string) => html.includes(text);

/** Where the texts differ first; -1 when the first is all there at the start of the second. */
export function findCursorPositionBeforeFirstExcludedMention(html: EditorHtml, other: EditorHtml) {
  const text = removeHtmlTags(html);
  const otherText = removeHtmlTags(other);
  return text.split('').findIndex((character, position) => character !== otherText[position]);
}
