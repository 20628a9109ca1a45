/*
 * Tests both sides of each tier border, 3 to 4 and 6 to 7, and that NaN lands in the top tier.
 */
import { lightTheme } from '@/components/theme/theme';

import { getLevelTheme } from './getLevelTheme';

test.each([
  [0, 'basic'],
  [3, 'basic'],
  [4, 'mid'],
  [6, 'mid'],
  [7, 'top'],
  [NaN, 'top'],
] as const)('level %s has the colours of the tier "%s"', (level, tier) =>
  expect(getLevelTheme(level, lightTheme)).toBe(lightTheme.level[tier]),
);
