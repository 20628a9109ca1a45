import { asText } from '@/utils/asText';

/** A remote picture, or the number of one that ships with the app. */
export type PictureSource = { uri?: string } | number;

export function getUri(source?: PictureSource): string | undefined {
  return typeof source === 'object' ? asText(source.uri) || undefined : undefined;
}

/** Identifies a picture for comparisons: lists pass a new source object at each draw. */
export function getPictureKey(source?: PictureSource): string | number | undefined {
  return typeof source === 'number' ? source : getUri(source);
}
