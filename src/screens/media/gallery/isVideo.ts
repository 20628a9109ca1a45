/*
 * Recognises a video by its media type; a missing entry or type gives false.
 */
import type { MediaEntry } from '@/routes/routes';

export const isVideo = (item: MediaEntry | undefined) => Boolean(item?.type?.includes('video'));
