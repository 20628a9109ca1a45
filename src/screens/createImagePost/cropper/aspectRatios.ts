import type { Size } from './cropGeometry';

/** Width by height: a square, an upright and a wide picture. */
export const aspectRatios = [1, 0.8, 16 / 9] as const;

/** Of two that are equally near, the earlier one. */
export function findClosestAspectRatioIndex({ width, height }: Size): number {
  const distances = aspectRatios.map((ratio) => Math.abs(ratio - width / height));
  return distances.indexOf(Math.min(...distances));
}
