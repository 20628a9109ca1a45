import {
  AlarmMethod,
  CalendarAccessLevel,
  createCalendar,
  EntityTypes,
  EventAccessLevel,
  getCalendars,
  requestCalendarPermissions,
} from 'expo-calendar';

import type { CalendarAccess } from './types';

export const requestCalendarPermission: CalendarAccess['requestCalendarPermission'] = async () =>
  (await requestCalendarPermissions()).status;

export const openCalendar: CalendarAccess['openCalendar'] = async () => {
  const calendars = await getCalendars(EntityTypes.EVENT);
  const calendar =
    calendars.find((candidate) => candidate.allowsModifications) ?? (await createOwnCalendar());
  return {
    addEntry: async (entry) => {
      await calendar.createEvent({
        ...entry,
        accessLevel: EventAccessLevel.PUBLIC,
        // Against its documentation the library takes the minutes as those before the start.
        alarms: [{ relativeOffset: 60, method: AlarmMethod.ALERT }],
      });
    },
  };
};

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
