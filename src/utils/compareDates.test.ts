import { date1GreaterThanDate2, dateDifferenceInMilliSeconds } from './compareDates';

test('a missing date is older than any other', () => {
  const date = new Date(0);
  expect(date1GreaterThanDate2(date, null)).toBe(true);
  expect(date1GreaterThanDate2(undefined, date)).toBe(false);
  expect(dateDifferenceInMilliSeconds(date, undefined)).toBe(1);
});
