/*
 * Checks both forms of the time, and that a position past the end gives 0:00.
 */
import { getPlaybackTime } from './playbackTime';

test.each([
  [0, 42.7, '0:42'],
  [0, 65, '01:05'],
  [0, 750, '12:30'],
  [10, 65, '0:55'],
  [1, 222, '3:41'],
  [8, 7.9, '0:00'],
])('%d s into a sound of %d s', (position, duration, time) => {
  expect(getPlaybackTime(position, duration)).toBe(time);
});
