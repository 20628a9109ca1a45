import type { Post } from '@/data/posts/records';
import { convertPlainTextToTiptap } from '@/data/richText/convertPlainTextToTiptap';
import type { TipTapNode } from '@/data/richText/records';

import { getCaption } from './getCaption';

const post = (content: TipTapNode[]) =>
  ({
    body_plain_text: 'As plain text',
    tiptap_body: {
      body: { type: 'doc', content },
      sgids_to_object_map: { 'member-2': { name: 'Ben [he]' } },
    },
  }) as Partial<Post> as Post;

test('a caption is edited as it was written, mentions included', () => {
  const text = 'With {@}[Ben [he]](member-2), "<b>"\nand more';
  expect(getCaption(post(convertPlainTextToTiptap(text).content))).toBe(text);
});

test.each([
  ['of another kind', post([{ type: 'bulletList', content: [] }])],
  ['of which only the text is known', { body_plain_text: 'As plain text' } as Post],
])('a caption %s is plain text', (_, written) => {
  expect(getCaption(written)).toBe('As plain text');
});
