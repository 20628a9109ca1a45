/** A remote picture, or the number of one that ships with the app. */
export type PictureSource = { uri?: string } | number;

export function getUri(source?: PictureSource): string | undefined {
  return typeof source === 'object' ? source.uri || undefined : undefined;
}

/** Lists hand over a new record at each draw: what counts is the address in it. */
export function isSameSource(one?: PictureSource, other?: PictureSource): boolean {
  if (typeof one === 'number' || typeof other === 'number') return one === other;
  return getUri(one) === getUri(other);
}
