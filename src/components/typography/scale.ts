import { Dimensions } from 'react-native';

/** The short side, in points, of the screen that all sizes were drawn for. */
const REFERENCE_SHORT_SIDE = 393;
const LARGEST_GROWTH = 1.5;

/** Grows a size on wider screens, up to half as much again; it never shrinks one. */
export function scale(size: number): number {
  const { width, height } = Dimensions.get('window');
  const growth = Math.min(Math.min(width, height) / REFERENCE_SHORT_SIDE, LARGEST_GROWTH);
  return Math.max(size, growth * size);
}

export function moderateScale(size: number, factor = 0.5): number {
  return Math.max(size, size + (scale(size) - size) * factor);
}
