import AsyncStorage from '@react-native-async-storage/async-storage';

import { getDraftKey } from './places';

/** The places that have a draft on the device and whose names begin so. */
export async function listPlaces(beginning = ''): Promise<string[]> {
  const keys = await AsyncStorage.getAllKeys();
  return keys
    .filter((key) => key.startsWith(getDraftKey(beginning)))
    .map((key) => key.slice(getDraftKey('').length));
}
