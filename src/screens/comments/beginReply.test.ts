import type { Author } from '@/data/posts/records';
import { removeHtmlTags } from '@/data/richText/editorText';
import { EMPTY } from '@/data/writing/store';

import { beginReply } from './beginReply';

const [ana, ben] = ['ana', '$&'].map(
  (name) => ({ name, rich_text_field_sgid: `sgid-${name}` }) as Author,
) as [Author, Author];

const reply = (text: string, author: Author, isOwn = false) =>
  beginReply({ commentId: 1, author, isOwn })({ ...EMPTY, text });

test.each<[string, string, Author, boolean, string]>([
  ['nothing', '', ben, false, '@$&'],
  ['a text', '<div>Two <b>lines</b></div><div>here</div>', ben, false, '@$& Two lineshere'],
  ['a text for Ana', reply('<div>Hi</div>', ana).text, ben, false, '@$& Hi'],
  ['a text for Ana, who is the member', reply('<div>Hi</div>', ana).text, ben, true, 'Hi'],
  [
    'a text that names somebody else',
    reply('<div>see</div>', ben).text,
    ana,
    false,
    '@ana @$& see',
  ],
])('a reply after %s', (_, typed, author, isOwn, shown) => {
  const answers = { commentId: 2, greetedSgid: ana.rich_text_field_sgid };
  const { text } = beginReply({ commentId: 1, author, isOwn })({ ...EMPTY, text: typed, answers });
  expect(removeHtmlTags(text).replaceAll('&amp;', '&').trim()).toBe(shown);
});
