/** Texts of the legacy editor: typed texts become HTML with placeholders for mentions. */

import { splitAtMentionTokens } from '@/data/richText/mentionTokens';

export const replaceBodyMentionsWithTrixAttachments = (text: string) =>
  splitAtMentionTokens(text)
    .map((part) =>
      typeof part === 'string' ? part : `{trix-attachment-type:mention-id:${part.id}}`,
    )
    .join('');

export const replaceLineBreaksWithHTMLTags = (text: string) =>
  text.replace(/\r\n|\r|\n/g, '<br />');

/** Decodes "&amp;" first, so text that was escaped twice is decoded twice. */
export const replaceHtmlEntities = (text: string) =>
  text
    .replaceAll('&amp;', '&')
    .replaceAll('&lt;', '<')
    .replaceAll('&gt;', '>')
    .replaceAll('&le;', '≤')
    .replaceAll('&ge;', '≥');
