export type CalendarEntry = {
  title?: string;
  startDate: Date;
  endDate: Date;
  location?: string;
  url?: string;
  notes?: string;
};

type DeviceCalendar = {
  /** Adds an entry with an alarm an hour before its start. */
  addEntry: (entry: CalendarEntry) => Promise<void>;
};

export type CalendarAccess = {
  requestCalendarPermission: () => Promise<'granted' | 'denied' | 'undetermined'>;
  /** The member's main calendar among those that show, or one made for the app. */
  openCalendar: () => Promise<DeviceCalendar>;
};
