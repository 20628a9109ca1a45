/*
 * Writes events into one of the phone's calendars. `openCalendar` settles on the calendar once,
 * and each `addEntry` of the object it gives writes to that same one. Reading the list needs the
 * permission, so ask for it first.
 */
import {
  AlarmMethod,
  CalendarAccessLevel,
  createCalendar,
  EntityTypes,
  type ExpoCalendar,
  getCalendars,
  requestCalendarPermissions,
} from 'expo-calendar';

import type { CalendarAccess } from './types';

export const requestCalendarPermission: CalendarAccess['requestCalendarPermission'] = async () =>
  (await requestCalendarPermissions()).status;

export const openCalendar: CalendarAccess['openCalendar'] = async () => {
  const calendar =
    chooseCalendar(await getCalendars(EntityTypes.EVENT)) ?? (await createOwnCalendar());
  return {
    addEntry: async (entry) => {
      // In minutes, negative for before the start: an event at 10:00 rings at 9:00.
      const alarms = [{ relativeOffset: -60, method: AlarmMethod.ALERT }];
      await calendar.createEvent({ ...entry, alarms });
    },
  };
};

const OWNED = [CalendarAccessLevel.OWNER, CalendarAccessLevel.ROOT];

/** An account's main calendar, or another of the member's own: others may look into a shared one. */
function chooseCalendar(calendars: ExpoCalendar[]) {
  const own = calendars.filter(
    ({ isVisible, accessLevel }) => isVisible && accessLevel && OWNED.includes(accessLevel),
  );
  // Without a primary one the first in the list wins; an empty list gives undefined, at which
  // `openCalendar` makes a calendar.
  return own.find(({ isPrimary }) => isPrimary) ?? own[0];
}

const createOwnCalendar = () =>
  createCalendar({
    title: 'Kovalo Calendar',
    color: 'blue',
    entityType: EntityTypes.EVENT,
    source: { isLocalAccount: true, name: 'Kovalo Calendar', type: 'LOCAL' },
    name: 'internalCalendarName',
    ownerAccount: 'personal',
    accessLevel: CalendarAccessLevel.OWNER,
  });
