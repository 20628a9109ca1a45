/*
 * Checks where the file of a video is looked for: an empty attribute falls through to a
 * depth-first search, so the nested b.mp4 wins over c.mp4, which stands higher but later.
 */
import { getVideoSource } from './videoSource';

const inside = (...children: object[]) => ({ name: 'video', children });

test.each([
  ['its own attribute', { attributes: { src: 'a.mp4' } }, 'a.mp4'],
  [
    'the first source inside it',
    {
      attributes: { src: '' },
      domNode: inside(
        { name: 'p', children: [{ name: 'source', attribs: { src: 'b.mp4' } }] },
        { name: 'source', attribs: { src: 'c.mp4' } },
      ),
    },
    'b.mp4',
  ],
  ['nothing', { domNode: inside({ name: 'source' }) }, ''],
])('a video plays %s', (_name, node, source) => {
  expect(getVideoSource(node)).toBe(source);
});
