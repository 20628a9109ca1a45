import { removeHtmlTags } from '@/data/richText/editorText';
import type { Written } from '@/data/writing/records';
import { t } from '@/i18n/translate';

import { replaceHtmlEntities } from '../document/legacyText';
import { getShownPieces } from './mentionInput/mentionText';

/**
 * A text as its writer saw it, with its files below. Chats and comments are written as HTML, forms as
 * text with mentions.
 */
export function readWritten({ text, files }: Written): string {
  const shown = getShownPieces(text)
    .map((piece) => piece.text)
    .join('');
  const words = replaceHtmlEntities(removeHtmlTags(shown.replaceAll('</div>', '\n'))).trim();
  const names = files.map(({ name, fileName, type }) => name ?? fileName ?? t(`fileKinds.${type}`));
  return [words, ...names].filter(Boolean).join('\n');
}

/** What it changes, or whom it answers. */
export function readTarget({ edits, answers }: Written) {
  if (edits) return t('fixedInput.editOfMessage');
  return answers?.name && t('fixedInput.replyTo', { name: answers.name });
}
