/*
 * Draws a heart that stays an outline until `fillColor` is given.
 */
import { createIcon, type IconProps } from './createIcon';

const Heart = createIcon(
  'M1.67 7.92a4.58 4.58 0 0 1 7.99-3.07 0.47 0.47 0 0 0 0.68 0 4.58 4.58 0 0 1 7.99 3.07c0 1.9-1.25 3.33-2.5 4.58l-4.57 4.43a1.67 1.67 0 0 1-2.5 0.01l-4.59-4.44c-1.25-1.25-2.5-2.67-2.5-4.58',
);

export function HeartIcon({ fillColor, ...props }: IconProps & { fillColor?: string }) {
  // Comes after the spread, so `fillColor` decides even when `fill` is passed too.
  return <Heart {...props} fill={fillColor} />;
}
