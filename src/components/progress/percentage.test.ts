import { convertPercentageString, countPercentage } from './percentage';

test.each([
  [3, 0, 0, ' 0%'],
  [0, 5, 0, ' 0%'],
  [undefined, 5, 0, ' 0%'],
  [1, 3, 100 / 3, ' 33%'],
  [133, 200, 66.5, ' 67%'],
])('%p of %p', (part, total, percentage, text) => {
  expect(countPercentage(part, total)).toBeCloseTo(percentage);
  expect(convertPercentageString(percentage)).toBe(text);
});
