import { t } from '@/i18n/translate';
import { asText } from '@/utils/asText';

const MAX_LENGTH = 65;
const DOTS = '...';

/**
 * What a reader takes for one character: a flag, or a letter with its marks, or an emoji with all
 * that is joined to it. The phone's script engine has no `Intl.Segmenter`.
 */
const CHARACTER =
  /\p{RI}\p{RI}|[^](?:[\p{M}\p{EMod}\u{200c}\u{e0020}-\u{e007f}]|\u{200d}\p{ExtPict}?)*/gu;

/** Tags count as characters, too, and may be cut in the middle. */
function cut(text: string) {
  if (text.length <= MAX_LENGTH) return text;
  let length = 0;
  let start = '';
  // A whole body may come in; only its start is looked at.
  for (const [character] of text.matchAll(CHARACTER)) {
    length += 1;
    if (length > MAX_LENGTH) return start + DOTS;
    if (length <= MAX_LENGTH - DOTS.length) start += character;
  }
  return text;
}

const toBold = (text: string) => `<strong>${text}</strong>`;

/** Shows the server's marks in bold. */
export const replaceMarksWithStrongTags = (text?: string | null) =>
  cut(asText(text).replaceAll('<mark>', '<strong>').replaceAll('</mark>', '</strong>'));

/** Where the server marks nothing. */
export function transformSearchTextInBoldHtml(searchText: string, text?: string | null) {
  if (!searchText) return cut(asText(text));
  const literal = searchText.replace(/[.*+?^${}()|[\]\\]/g, String.raw`\$&`);
  return cut(asText(text).replace(new RegExp(literal, 'gi'), toBold));
}

export const boldCapitalRuns = (text?: string | null) =>
  asText(text) ? cut(asText(text).replace(/[A-Z]{2,}/g, toBold)) : t('search.untitledPost');

/** A body may arrive as HTML, of which the text is shown. A plain one may hold a "<" of its own. */
export const getBodyText = (body?: string | null) =>
  /^\s*<(?:div|p|h\d|[ou]l|blockquote|pre|figure)\b/i.test(asText(body))
    ? asText(body)
        .replace(/<[^<>]*>/g, ' ')
        .replace(/\s+/g, ' ')
        .trim()
    : asText(body);
