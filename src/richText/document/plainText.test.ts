/*
 * Pins down how texts with mention tokens are read and converted, both to the document format and
 * to the HTML of the legacy editor. Tables of cases feed one shared check each, so a new case is a
 * new row.
 */
import { convertPlainTextToTiptap } from '@/data/richText/convertPlainTextToTiptap';
import { splitAtMentionTokens } from '@/data/richText/mentionTokens';

import {
  getCommentAnchorFromPostSlug,
  replaceBodyMentionsWithTrixAttachments,
  replaceBodyMentionsWithTrixAttachmentsWithSpaces,
  replaceHtmlEntities,
  replaceLineBreaksWithHTMLTags,
} from './legacyText';

// A token needs a name and an id, both filled; otherwise its characters stay text and join the
// text before them. Brackets inside a name are allowed, so "Ana [she] Lima" is one name. An empty
// text gives no parts at all, not one empty part.
test.each([
  ['{@}[First Member](42)', [{ name: 'First Member', id: '42' }]],
  ['a{@}[b](1){@}[c](2)d', ['a', { name: 'b', id: '1' }, { name: 'c', id: '2' }, 'd']],
  ['{@}[](42)', ['{@}[](42)']],
  ['{@}[First](42', ['{@}[First](42']],
  ['{@}[a] c {@}[b](1)', ['{@}[a] c ', { name: 'b', id: '1' }]],
  ['{@}[a]{@}[b](1)', ['{@}[a]', { name: 'b', id: '1' }]],
  ['{@}[a](){@}[b](1)', ['{@}[a]()', { name: 'b', id: '1' }]],
  ['{@}[Ana [she] Lima](7)', [{ name: 'Ana [she] Lima', id: '7' }]],
  ['{@}[{@}[b](1)', [{ name: '{@}[b', id: '1' }]],
  ['', []],
])('mention tokens of %s', (text, parts) => {
  expect(splitAtMentionTokens(text)).toEqual(parts);
});

// The blank line between the two written lines makes no paragraph of its own.
test('a caption becomes a paragraph for each written line', () => {
  expect(convertPlainTextToTiptap('Hello {@}[First Member](42)!\n\nBye')).toEqual({
    type: 'doc',
    content: [
      {
        type: 'paragraph',
        content: [
          { type: 'text', text: 'Hello ' },
          { type: 'mention', attrs: { sgid: '42' } },
          { type: 'text', text: '!' },
        ],
      },
      { type: 'paragraph', content: [{ type: 'text', text: 'Bye' }] },
    ],
  });
});

// In the entity row "&amp;lt;" first becomes "&lt;" and then "<", while "&amp;copy;" stops at
// "&copy;", since that entity is not among the replaced ones. The line break row counts "\r\n" as
// one break.
test.each([
  [
    replaceBodyMentionsWithTrixAttachments,
    'Hi {@}[First Member](42)',
    'Hi {trix-attachment-type:mention-id:42}',
  ],
  [
    replaceBodyMentionsWithTrixAttachmentsWithSpaces,
    '{@}[A](1)',
    '<span>\ufeff</span>{trix-attachment-type:mention-id:1}<span>\ufeff</span>',
  ],
  [replaceLineBreaksWithHTMLTags, 'a\r\nb\nc\rd', 'a<br />b<br />c<br />d'],
  [replaceHtmlEntities, '&lt;b&gt; &amp;copy; &amp;lt; &le;', '<b> &copy; < ≤'],
  [getCommentAnchorFromPostSlug, 'post-title#comment_99', '99'],
  [getCommentAnchorFromPostSlug, 'post-title', ''],
])('%p', (convert, text, result) => {
  expect(convert(text)).toBe(result);
});
