import { removeHtmlTags } from '@/data/richText/editorText';
import type { Written } from '@/data/writing/records';

import { replaceHtmlEntities } from '../document/legacyText';
import { getShownPieces } from './mentionInput/mentionText';

/** A text as its writer saw it. Chats and comments are written as HTML, forms as text with mentions. */
export function readWritten({ text, files }: Written): string {
  const shown = getShownPieces(text)
    .map((piece) => piece.text)
    .join('');
  const words = replaceHtmlEntities(removeHtmlTags(shown.replaceAll('</div>', '\n'))).trim();
  return words || files.flatMap(({ name, fileName }) => name ?? fileName ?? []).join(', ');
}
