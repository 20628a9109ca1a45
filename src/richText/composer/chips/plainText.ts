import type { EditorHtml } from '../editorTypes';

export const removeHtmlTags = (html: EditorHtml) =>
  html.replace(/<[^>]*>/g, '').replace(/&nbsp;/gi, ' ');

export const isBlank = (html: EditorHtml) => !removeHtmlTags(html).trim();

export const containsMention = (html: EditorHtml, text: string) => html.includes(text);

/** Where the texts differ first; -1 when the first is all there at the start of the second. */
export function findCursorPositionBeforeFirstExcludedMention(html: EditorHtml, other: EditorHtml) {
  const text = removeHtmlTags(html);
  const otherText = removeHtmlTags(other);
  return text.split('').findIndex((character, position) => character !== otherText[position]);
}
