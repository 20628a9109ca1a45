import AsyncStorage from '@react-native-async-storage/async-storage';
import { useEffect, useState } from 'react';

import { date1GreaterThanDate2 } from '@/utils/compareDates';

const LAST_CHECK_KEY = '@lastUpdateCheckDate';

/** The newest known time of an update check, those of earlier runs included. */
export function usePersistentDate(latest?: Date): Date | undefined {
  const [known, setKnown] = useState<Date>();

  useEffect(() => {
    readLastCheck()
      .then((stored) => setKnown((newer) => newer ?? stored))
      .catch((error: unknown) => console.error('Failed to fetch last update date:', error));
  }, []);

  useEffect(() => {
    if (!latest || !date1GreaterThanDate2(latest, known)) return;
    AsyncStorage.setItem(LAST_CHECK_KEY, latest.toISOString())
      .then(() => setKnown(latest))
      .catch((error: unknown) => console.error('Failed to store last update date:', error));
  }, [latest, known]);

  return known;
}

/** A time that lies ahead says nothing: the device's clock has been set back since. */
async function readLastCheck(): Promise<Date | undefined> {
  const text = await AsyncStorage.getItem(LAST_CHECK_KEY);
  const time = text ? Date.parse(text) : NaN;
  return time <= Date.now() ? new Date(time) : undefined;
}
