/*
 * Runs `openCalendar` on made-up lists of calendars and looks at which one receives the event.
 */
import { createCalendar, type ExpoCalendar, getCalendars } from 'expo-calendar';

import { openCalendar } from './calendar';

// The library's enums stay real: calendar.ts reads the access levels as soon as it loads.
jest.mock('expo-calendar', () => ({
  ...jest.requireActual<object>('expo-calendar'),
  getCalendars: jest.fn(),
  createCalendar: jest.fn(),
}));

const createEvent = jest.fn();
const calendar = (title: string, more: Partial<ExpoCalendar> = {}) =>
  ({
    isVisible: true,
    accessLevel: 'owner',
    // The title goes along, so that the one shared mock tells which calendar was written to.
    createEvent: (event: object) => createEvent(title, event),
    ...more,
  }) as ExpoCalendar;

const holidays = calendar('holidays', { accessLevel: 'read' } as object);
/**
 * Primary but not visible: it must lose even to a calendar that isn't primary.
 */
const hidden = calendar('hidden', { isVisible: false, isPrimary: true });
const shared = calendar('shared', { accessLevel: 'editor' } as object);
const second = calendar('second');
const main = calendar('main', { isPrimary: true });

// In the second row "shared" comes first, yet an editor isn't an owner, so "second" wins.
test.each([
  ['main', [holidays, hidden, shared, second, main]],
  ['second', [shared, second]],
  ['made for the app', [holidays, hidden, shared]],
])('an event goes to the calendar "%s", with an alarm before it', async (title, calendars) => {
  jest.mocked(getCalendars).mockResolvedValue(calendars);
  jest.mocked(createCalendar).mockResolvedValue(calendar('made for the app'));
  const entry = { title: 'Soldering', startDate: new Date(), endDate: new Date() };
  await (await openCalendar()).addEntry(entry);
  const alarms = [expect.objectContaining({ relativeOffset: -60 })];
  expect(createEvent).toHaveBeenLastCalledWith(title, { ...entry, alarms });
});
