/*
 * Builds the text of an iCalendar file from an entry and has the browser download it through a
 * link that never joins the page. No permission is involved, so the answer to that question is
 * fixed.
 */
import type { CalendarAccess, CalendarEntry } from './types';

export const requestCalendarPermission: CalendarAccess['requestCalendarPermission'] = async () =>
  'granted';

/** A browser reaches no calendar: it downloads the entry as a file that every calendar opens. */
export const openCalendar: CalendarAccess['openCalendar'] = async () => ({
  addEntry: async (entry) => {
    const link = document.createElement('a');
    link.href = `data:text/calendar;charset=utf-8,${encodeURIComponent(calendarFile(entry))}`;
    link.download = `${entry.title || 'event'}.ics`;
    link.click();
  },
});

function calendarFile(entry: CalendarEntry) {
  // A field without a value is left out of the file below.
  const fields = {
    UID: crypto.randomUUID(),
    DTSTAMP: timestamp(new Date()),
    DTSTART: timestamp(entry.startDate),
    DTEND: timestamp(entry.endDate),
    SUMMARY: escaped(entry.title),
    LOCATION: escaped(entry.location),
    DESCRIPTION: escaped(entry.notes),
    URL: entry.url,
  };
  return [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Kovalo//Kovalo//EN',
    'BEGIN:VEVENT',
    ...Object.entries(fields).flatMap(([name, value]) => (value ? `${name}:${value}` : [])),
    'BEGIN:VALARM',
    'ACTION:DISPLAY',
    'TRIGGER:-PT60M',
    'END:VALARM',
    'END:VEVENT',
    'END:VCALENDAR',
  ].join('\r\n');
}

/**
 * Gives the format's compact UTC form: "T09:30:00.000Z" becomes "T093000Z".
 */
const timestamp = (date: Date) => date.toISOString().replace(/[-:]|\.\d+/g, '');

/**
 * Line breaks come second, or the backslash they bring would itself be doubled. "Tea, cake"
 * becomes "Tea\, cake".
 */
const escaped = (text?: string) =>
  text?.replace(/[\\;,]/g, (character) => `\\${character}`).replace(/\r?\n/g, '\\n');
