import {
  formatSecondsToHoursMinutes,
  getChatRoomMessageTime,
  getEventDateAndTime,
  getEventTime,
  getMessageSendTime,
  getTimeDistanceFromNow,
  getTimeDistanceFromNowStrict,
} from './dates';
import { setLanguage } from './translate';

// Ages count from the beginning of the minute. Times without an offset are those of the device's clock, so the cases hold in every time zone.
beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-06-17T15:04:30') });
  setLanguage('en');
});
afterEach(() => jest.useRealTimers());

/** With common blanks in place of those that keep a line from ending. */
const plain = (text: string) => text.replaceAll('\u00a0', ' ');

test('a number stays with what it counts, and a time with its half of the day', () => {
  const start = '2026-06-17T14:04:30';
  expect(getTimeDistanceFromNow(start, true)).toBe('about 1\u00a0hour\u00a0ago');
  expect(getTimeDistanceFromNow('2026-06-17T15:04:20', true)).toBe('less than a minute\u00a0ago');
  expect(getEventTime(start, '2026-06-17T15:00')).toBe('2:04\u00a0PM - 3:00\u00a0PM');
});

test.each([
  ['2026-06-17T15:04:50', 'Just now', 'Agora mesmo'],
  ['2026-06-17T15:03:31', 'Just now', 'Agora mesmo'],
  ['2026-06-17T14:05:00', '59m', '59m'],
  ['2026-06-17T14:03:00', '2:03pm', '2:03pm'],
  ['2026-06-16T23:00:00', 'Yesterday, 11:00pm', 'Ontem, 11:00pm'],
  // Less than two whole days ago.
  ['2026-06-15T21:00:00', '2d', '2d'],
  ['2026-06-14T12:00:00', '3d', '3d'],
  ['2026-01-05T12:00:00', '5 Jan', '5 jan'],
  ['2025-12-05T12:00:00', '05 Dec 2025', '05 dez 2025'],
  ['soon', '', ''],
  [null, '', ''],
])('the room list shows a message of %s as "%s"', (sentAt, english, portuguese) => {
  expect(getChatRoomMessageTime(sentAt)).toBe(english);
  setLanguage('pt');
  expect(getChatRoomMessageTime(sentAt)).toBe(portuguese);
});

test.each([
  ['2026-06-17T15:03:01', 'Just now', '3:03 PM'],
  ['2026-06-17T15:03:00', '3:03 PM', '3:03 PM'],
  ['2026-06-16T15:04:00', '3:04 PM', '3:04 PM'],
  ['2026-06-16T15:03:59', 'Jun 16, 3:03 PM', '3:03 PM'],
])('a message of %s shows "%s" without day titles, "%s" with them', (time, alone, titled) => {
  expect(plain(getMessageSendTime({ sendTime: time, isThreadsChat: true }))).toBe(alone);
  // Pending messages carry their time in this other form.
  const sendTime = new Date(time).toUTCString();
  expect(plain(getMessageSendTime({ sendTime, isThreadsChat: false }))).toBe(titled);
});

test.each([
  ['2026-01-05T15:00', '2026-01-05T17:00', '3:00 PM - 5:00 PM', 'Jan 05 • 3:00 PM - 5:00 PM'],
  ['2026-01-05T22:00', '2026-01-06T08:00', '10:00 PM - 8:00 AM', 'Jan 05 • 10:00 PM - 8:00 AM'],
  [
    '2026-01-05T15:00',
    '2026-01-07T17:00',
    'Jan 05 • 3:00 PM - 07 Jan • 5:00 PM',
    'Jan 05 • 3:00 PM - 07 Jan • 5:00 PM',
  ],
  ['2026-01-05T15:00', undefined, '', ''],
  ['', '2026-01-05T15:00', '', ''],
])('an event from %s to %s', (start, end, short, withDay) => {
  expect(plain(getEventTime(start, end))).toBe(short);
  expect(plain(getEventTime(start, end, { includeDay: true }))).toBe(withDay);
});

test('the long form of an event names its end day only when it lasts a day or more', () => {
  setLanguage('pt');
  expect(getEventDateAndTime('2026-01-05T22:00', '2026-01-06T08:00')).toEqual({
    startDate: 'segunda-feira, 5 janeiro, 2026',
    startTime: '10:00\u00a0PM',
    endDate: '',
    endTime: '8:00\u00a0AM',
  });
  expect(getEventDateAndTime('2026-01-05T22:00', '2026-01-06T22:00').endDate).toBe(
    'terça-feira, 6 janeiro, 2026',
  );
  expect(getEventDateAndTime(null, '2026-01-06T22:00').endTime).toBe('');
});

test('distances from now', () => {
  expect(plain(getTimeDistanceFromNowStrict('2026-06-17T12:00:00'))).toBe('3 hours');
  expect(plain(getTimeDistanceFromNowStrict('2026-06-17T18:04:30', true))).toBe('in 3 hours');
  expect(plain(getTimeDistanceFromNowStrict('2026-06-17T15:04:20', true))).toBe(
    'less than a minute ago',
  );
  expect(plain(getTimeDistanceFromNow('2026-06-17T12:00:00', true))).toBe('about 3 hours ago');
  expect(plain(getTimeDistanceFromNow(null))).toBe('');
  expect(plain(getTimeDistanceFromNowStrict('soon'))).toBe('');
  setLanguage('pt');
  expect(plain(getTimeDistanceFromNow('2026-06-17T12:00:00', true))).toBe('há cerca de 3 horas');
});

test.each([
  [0, '00:00'],
  [65.9, '01:05'],
  [3600, '01:00:00'],
  [90_000, '25:00:00'],
])('%d seconds last %s', (seconds, duration) => {
  expect(formatSecondsToHoursMinutes(seconds)).toBe(duration);
});
