import type { CourseLesson, FeaturedMedia } from '@/data/courses/records';

import { getLessonMedia } from './lessonMedia';

const draw = (media: FeaturedMedia | null) =>
  getLessonMedia({ featured_media: media } as CourseLesson);

test('a form is a link, whatever else it is', () => {
  const media = { url: 'https://a.typeform.com/b', kovalo_embed_url: 'x', embed_type: 'video' };
  expect(draw(media)).toEqual({
    tag: 'embed',
    attributes: { url: media.url, is_typeform: 'true' },
  });
});

test.each<[string, FeaturedMedia, object]>([
  [
    'a video of another site',
    { embed_type: 'video.other', url: 'a', thumbnail_width: 16, thumbnail_height: 9 },
    { tag: 'embed', attributes: { src: 'a', width: '16', height: '9', type: 'video.other' } },
  ],
  [
    'an embed of no known kind',
    { kovalo_embed_url: 'page', url: 'a', width: 4, metadata: { width: 3, height: 2 } },
    { tag: 'embed', attributes: { src: 'page', type: 'video', width: '3', height: '2' } },
  ],
  [
    'a sound',
    { content_type: 'audio/mpeg', url: 'a', filename: 'b' },
    { tag: 'audio', attributes: { src: 'a', name: 'b' } },
  ],
  [
    'a stream',
    { url: 'a', video_variants: { hls: 'b' }, image_variants: { thumbnail: 'c' } },
    { tag: 'video', attributes: { src: 'b', ishls: 'true', thumbnail: 'c' } },
  ],
])('%s', (_what, media, drawn) => {
  expect(draw(media)).toMatchObject(drawn);
});

test('nothing is drawn without an address', () => {
  expect([draw(null), draw({})]).toEqual([undefined, undefined]);
});
