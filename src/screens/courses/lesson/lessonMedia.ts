import type { CourseLesson, FeaturedMedia } from '@/data/courses/records';
import { getThumbnail } from '@/richText/document/getThumbnail';
import type { TagAttributes } from '@/richText/tags';
import { asText } from '@/utils/asText';

type Attributes<Tag extends keyof TagAttributes> = Partial<Record<TagAttributes[Tag], string>>;

/** A tag that draws the featured media of a lesson, with what its renderer is told. */
export type LessonMedia =
  | { tag: 'embed'; attributes: Attributes<'embed'> }
  | { tag: 'audio'; attributes: Attributes<'audio'> }
  | { tag: 'video'; attributes: Attributes<'video'> };

export function getLessonMedia({
  featured_media: media,
  is_featured_media_download_enabled: canDownload,
}: CourseLesson): LessonMedia | undefined {
  if (!media) return undefined;
  const { embed_type: type, provider_url } = media;
  const url = asText(media.url);

  if (url.includes('typeform')) {
    const { description, thumbnail_url: image } = media;
    return { tag: 'embed', attributes: toTexts({ url, description, image, is_typeform: true }) };
  }
  const thumbnail = getThumbnail(media);
  if (type === 'video.other') {
    const width = media.width || media.thumbnail_width;
    const height = media.height || media.thumbnail_height;
    const attributes = { type, src: url, provider_url, width, height, thumbnail };
    return { tag: 'embed', attributes: toTexts(attributes) };
  }
  if (media.kovalo_embed_url) {
    const src = media.kovalo_embed_url;
    const attributes = { type: type || 'video', src, provider_url, ...getSize(media), thumbnail };
    return { tag: 'embed', attributes: toTexts(attributes) };
  }
  if ([media.type, media.content_type].some((kind) => asText(kind).includes('audio'))) {
    return { tag: 'audio', attributes: toTexts({ src: url, name: media.filename }) };
  }
  const stream = media.video_variants?.hls;
  const src = stream || url;
  if (!src) return undefined;
  const attributes = {
    src,
    ishls: Boolean(stream),
    ...getSize(media),
    thumbnail,
    webvttfile: media.webvtt_file_url ?? '',
    downloadenabled: Boolean(canDownload),
  };
  return { tag: 'video', attributes: toTexts(attributes) };
}

/** The first size that is known in both directions, else that of the still picture. */
function getSize({ width, height, metadata, thumbnail_width, thumbnail_height }: FeaturedMedia) {
  if (width && height) return { width, height };
  if (metadata?.width && metadata.height) {
    return { width: metadata.width, height: metadata.height };
  }
  return { width: thumbnail_width, height: thumbnail_height };
}

/** Renderers read attributes as HTML has them: all texts, and absent ones not there. */
const toTexts = <Name extends string>(values: Record<Name, unknown>) =>
  Object.fromEntries(
    Object.entries(values)
      .filter(([, value]) => value !== undefined && value !== null)
      .map(([name, value]) => [name, String(value)]),
  ) as Partial<Record<Name, string>>;
