/*
 * Renders the hook with small hand-made records and checks the values it derives: attendance
 * texts, the phases of a live stream, ticket prices and the fallbacks for missing fields. The
 * clock stands still during each test, so the offsets from fromNow and the hook's own reading of
 * the time agree.
 */
import { renderHook } from '@testing-library/react-native';

import type { EventSetting, Post } from '@/data/posts/records';

import { useEventPostData } from './useEventPostData';

const MINUTE = 60_000;
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-06-17T15:04:00') }));
afterEach(() => jest.useRealTimers());
const fromNow = (minutes: number) => new Date(Date.now() + minutes * MINUTE).toISOString();

/**
 * The cast lets a test name just the fields it is about. Passing null for the settings stands for
 * a post that has none.
 */
const read = (settings: Partial<EventSetting> | null, post: Partial<Post> = {}) => {
  const event = { id: 1, event_setting_attributes: settings, ...post } as Post;
  return renderHook(() => useEventPostData({ post: event })).result.current;
};

// The first two rows sit on both sides of the threshold: 20 - 12 leaves 8 places, which is few,
// while 20 - 9 leaves 11. Someone who is going gets no text even at a full event, and without a
// limit 50 attendees fill nothing.
test.each([
  [12, 20, null, 'fewSpotsLeft', false],
  [9, 20, null, null, false],
  [20, 20, null, 'full', true],
  [20, 20, 'yes', null, true],
  [50, null, null, null, false],
] as const)(
  '%i attendees of at most %s, answered %s: %s',
  (rsvp_count, rsvp_limit, rsvp_status, eventAttendanceStatus, isEventFull) => {
    expect(read({ rsvp_count, rsvp_limit }, { rsvp_status })).toMatchObject({
      eventAttendanceStatus,
      isEventFull,
    });
  },
);

test('a live stream before, while and after it runs', () => {
  const stream = (start: number, end: number, settings?: Partial<EventSetting>) =>
    read({
      location_type: 'live_stream',
      starts_at: fromNow(start),
      ends_at: fromNow(end),
      ...settings,
    });

  const running = { virtual_location_url: 'https://live.example/room' };
  expect(stream(60, 90)).toMatchObject({
    isFutureLiveStream: true,
    shouldShowEventLocation: true,
    isLiveEventHappening: false,
  });
  expect(stream(60, 90, running).shouldShowEventLocation).toBe(false);
  // 5.5 minutes since the start are rounded down to 5.
  expect(stream(-5.5, 30, running)).toMatchObject({
    isLiveEventHappening: true,
    minutesSinceEventStart: 5,
    shouldShowEventLocation: true,
    shouldShowRsvpButton: true,
  });
  expect(
    stream(-90, -30, { live_stream_recording_url: 'https://live.example/film' }),
  ).toMatchObject({
    isAPastEvent: true,
    hasToShowPastEventRecording: true,
    shouldShowRsvpButton: false,
  });
});

// 2500 cents make $25.00, but the yen has no smaller unit, so 1500 stays 1,500. A code that is no
// currency, or no text at all, is still shown as a dollar amount.
test.each([
  [2500, 'usd', '$25.00', 'USD'],
  [1500, 'JPY', '¥1,500', 'JPY'],
  [1500, 'no such', '$15.00', 'NO SUCH'],
  [1500, 7 as never, '$15.00', ''],
])('a ticket of %i %s costs %s', (amount, currency_code, formattedAmount, currencyCode) => {
  const paywall = { amount, currency_code, checkout_url: '' };
  expect(read({}, { paywall_attributes: paywall })).toMatchObject({
    formattedAmount,
    currencyCode,
    isAPaidEvent: true,
  });
});

test('a record without any field shows an event all the same', () => {
  expect(read(null)).toMatchObject({ when: '', isEventFull: true, isAPastEvent: false });
});
