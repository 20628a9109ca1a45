/*
 * Checks both ways of scaling against mocked window sizes.
 */
import { Dimensions } from 'react-native';

import { moderateScale, scale } from './scale';

test.each([
  // short side, size, scaled, moderately scaled
  [360, 14, 14, 14],
  [393, 14, 14, 14],
  [430, 14, 15.318, 14.659],
  [600, 14, 21, 17.5],
  [1200, 14, 21, 17.5],
  [430, 0, 0, 0],
])('on a screen %i wide, %i grows to %f and %f', (shortSide, size, scaled, moderate) => {
  // The height is the short side here. At 430, 14 grows to 14 × 430 / 393 = 15.318, and half of
  // that gain gives 14.659.
  jest
    .spyOn(Dimensions, 'get')
    .mockReturnValue({ width: 2000, height: shortSide, scale: 2, fontScale: 1 });
  expect(scale(size)).toBeCloseTo(scaled, 3);
  expect(moderateScale(size)).toBeCloseTo(moderate, 3);
});
