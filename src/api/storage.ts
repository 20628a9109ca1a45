import AsyncStorage from '@react-native-async-storage/async-storage';

import { parseJson } from '@/utils/parseJson';

import {
  AUTH_TOKEN_STORAGE_KEY,
  deleteTokenEntry,
  readTokenEntry,
  writeTokenEntry,
} from './tokenEntry';

export { AUTH_TOKEN_STORAGE_KEY };

/** The value stored under the key, or null. Operations on one key complete in the order issued. */
export async function getStorageData<T>(key: string): Promise<T | null> {
  const text = await (key === AUTH_TOKEN_STORAGE_KEY
    ? readTokenEntry()
    : AsyncStorage.getItem(key));
  return text === null ? null : parseJson<T>(text, `The stored value of "${key}"`);
}

let isSealed = false;

export async function setStorageData(key: string, value: unknown): Promise<void> {
  if (!isSealed) await write(key, value);
}

async function write(key: string, value: unknown) {
  const text = JSON.stringify(value);
  await (key === AUTH_TOKEN_STORAGE_KEY ? writeTokenEntry(text) : AsyncStorage.setItem(key, text));
}

export function setStorageToken(token: string): Promise<void> {
  return setStorageData(AUTH_TOKEN_STORAGE_KEY, token);
}

/** Forgets everything that the app keeps on the device, the session token included. */
export async function clearStorage(): Promise<void> {
  await Promise.all([AsyncStorage.clear(), deleteTokenEntry()]);
}

/**
 * Clears the store and ignores all writes until the app restarts, or open screens would store the
 * former member's data again. Only the values under `keptKeys` stay.
 */
export async function clearStorageForGood(keptKeys: readonly string[] = []): Promise<void> {
  isSealed = true;
  try {
    const kept = await Promise.all(
      keptKeys.map(async (key) => ({ key, value: await getStorageData(key) })),
    );
    await clearStorage();
    for (const { key, value } of kept) if (value !== null) await write(key, value);
  } catch (error) {
    isSealed = false;
    throw error;
  }
}
