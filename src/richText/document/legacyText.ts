/** Texts of the legacy editor: typed texts become HTML with placeholders for mentions. */

import { splitAtMentionTokens } from '@/data/richText/mentionTokens';

const ZERO_WIDTH_SPACER = '<span>\ufeff</span>';

const replaceMentions = (text: string, around: string) =>
  splitAtMentionTokens(text)
    .map((part) =>
      typeof part === 'string'
        ? part
        : `${around}{trix-attachment-type:mention-id:${part.id}}${around}`,
    )
    .join('');

export const replaceBodyMentionsWithTrixAttachments = (text: string) => replaceMentions(text, '');

export const replaceBodyMentionsWithTrixAttachmentsWithSpaces = (text: string) =>
  replaceMentions(text, ZERO_WIDTH_SPACER);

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

/** The comment that the link of a post names: "post-title#comment_99" gives "99". */
export const getCommentAnchorFromPostSlug = (slug: string) =>
  slug.split('#')[1]?.split('_').at(-1) ?? '';
