import type { Attachment } from '@/data/richText/records';

/** The still picture of a video, or the empty text. */
export const getThumbnail = (
  attachment: Pick<Attachment, 'thumbnail_url' | 'image_variants'>,
): string => attachment.thumbnail_url || attachment.image_variants?.thumbnail || '';
