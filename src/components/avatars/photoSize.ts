import { scale } from '../typography/scale';

const PHOTO_SIZES = { xs: 20, sm: 32, md: 40, lg: 56, xl: 64, '2xl': 80 };

/** A named size grows with the screen, a number of pixels stays as it is. */
export type PhotoProfileSize = keyof typeof PHOTO_SIZES | number;

export function getPhotoSize(size?: PhotoProfileSize): number {
  if (typeof size === 'number') return size;
  return scale((size && PHOTO_SIZES[size]) ?? PHOTO_SIZES.lg);
}
