import type { Author } from '@/data/posts/records';
import { removeHtmlTags } from '@/data/richText/editorText';

import { greet } from './greet';

const [ana, ben] = ['ana', '$&'].map(
  (name) => ({ name, rich_text_field_sgid: `sgid-${name}` }) as Author,
) as [Author, Author];

test.each<[string, string, Author | undefined, string]>([
  ['nothing', '', ben, '@$&'],
  ['a text', '<div>Two <b>lines</b></div><div>here</div>', ben, '@$& Two lineshere'],
  ['a text for Ana', greet('<div>Hi</div>', ana), ben, '@$& Hi'],
  ['a text for Ana, who is the member', greet('<div>Hi</div>', ana), undefined, 'Hi'],
  ['a text that names somebody else', greet('<div>see</div>', ben), ana, '@ana @$& see'],
])('a reply after %s', (_, typed, author, shown) => {
  const text = removeHtmlTags(greet(typed, author, ana.rich_text_field_sgid));
  expect(text.replaceAll('&nbsp;', ' ').replaceAll('&amp;', '&').trim()).toBe(shown);
});
