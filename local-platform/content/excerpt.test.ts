/*
 * Checks that excerpts break between words where they can and that marking keeps the original
 * case.
 */
import { excerpt, firstWords, mark } from './excerpt';

it('cuts texts between words only', () => {
  // "wood" stands at 243. Twenty characters back is 223, inside the word that starts at 216, hence
  // three times "sawdust".
  const line = `${'sawdust '.repeat(30)}plywood ${'shavings '.repeat(30)}`;
  expect(excerpt(line, 'wood')).toMatch(/^(sawdust ){3}plywood (shavings )+shavings$/);
  expect(excerpt('Ash\nand oak', 'oak')).toBe('Ash\nand oak');
  expect(firstWords('Where the good scissors live', 12)).toBe('Where the');
  expect(firstWords('Dachrinnenreinigung', 12)).toBe('Dachrinnenre');
});

it('marks what was looked for, as it was written', () => {
  expect(mark('The Woodshed', 'wood')).toBe('The <mark>Wood</mark>shed');
  expect(mark('The shed', '')).toBe('The shed');
});
