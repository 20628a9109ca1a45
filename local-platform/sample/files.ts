/*
 * Makes attachment records for the sample's media files and keeps them in the world. A signed id
 * derived from the path is the key, so asking twice for a file gives the same object and adds
 * nothing. Sizes and bytes come from the catalogue, durations from the table here, and the content
 * type decides which extra fields a record gets.
 */
import type { Attachment } from '../../src/data/richText/records';
import catalogue from '../media/catalogue.json';
import { contentTypeOf } from '../server/staticFiles';
import type { World } from '../world/types';

const sizes: Record<string, number[] | undefined> = catalogue.sizes;
const bytes: Record<string, number | undefined> = catalogue.bytes;

/** Seconds of the sample's sounds and videos. */
const durations: Record<string, number | undefined> = {
  'sounds/voice-note.mp3': 4,
  'sounds/workshop-radio.mp3': 7,
  'videos/harbour-walk.mp4': 10,
  'videos/bench-tour.mp4': 20,
};

/** The record of one of the sample's files, as if a member had uploaded it. */
export function sampleFile(world: World, file: string): Attachment {
  // Runs of other characters become one dash: photos/bench.webp gives file-photos-bench-webp.
  const signedId = `file-${file.replace(/[^a-z0-9]+/g, '-')}`;
  const known = world.attachments.get(signedId);
  if (known) return known;
  const url = `${world.origin}/media/${file}`;
  const [width, height] = sizes[file] ?? [];
  // A url without .webp stays as it is, so both image variants of a GIF point to the GIF itself.
  const small = url.replace('.webp', '-small.webp');
  const contentType = contentTypeOf(file);
  const attachment: Attachment = {
    type: 'file',
    signed_id: signedId,
    url,
    filename: file.split('/').at(-1)!,
    content_type: contentType,
    byte_size: bytes[file] ?? 0,
    metadata: {
      ...(width && { width, height }),
      ...(contentType.startsWith('video/') && { width: 640, height: 426 }),
      duration: durations[file],
      voice_message: file === 'sounds/voice-note.mp3' || undefined,
    },
    ...(contentType.startsWith('image/') && { image_variants: { thumbnail: small, small } }),
    ...(file === 'videos/harbour-walk.mp4' && {
      video_variants: { hls: url.replace('.mp4', '/index.m3u8') },
      webvtt_file_url: url.replace('.mp4', '.vtt'),
    }),
    ...(contentType.startsWith('video/') && {
      thumbnail_url: `${world.origin}/media/photos/harbour-small.webp`,
    }),
  };
  world.attachments.set(signedId, attachment);
  return attachment;
}
