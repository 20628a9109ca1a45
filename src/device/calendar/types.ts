export type CalendarEntry = {
  title?: string;
  startDate: Date;
  endDate: Date;
  location?: string;
  url?: string;
  notes?: string;
};

export type DeviceCalendar = {
  /** Adds a public entry with an alarm an hour before its start. */
  addEntry: (entry: CalendarEntry) => Promise<void>;
};

export type CalendarAccess = {
  requestCalendarPermission: () => Promise<'granted' | 'denied' | 'undetermined'>;
  /** The device's first event calendar that allows changes, or one made for the app. */
  openCalendar: () => Promise<DeviceCalendar>;
};
