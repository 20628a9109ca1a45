import AsyncStorage from '@react-native-async-storage/async-storage';

import { deleteSecureItem, getSecureItem, setSecureItem } from '@/device/secureStore/secureStore';

export const AUTH_TOKEN_STORAGE_KEY = 'auth-token';

/**
 * Caches the stored session token: every request needs it, and the secure store is slow. The
 * promise also keeps a write and the reads after it in order.
 */
let entry: Promise<string | null> | undefined;

export function readTokenEntry(): Promise<string | null> {
  return entry ?? replaceEntry(load);
}

export function writeTokenEntry(text: string): Promise<unknown> {
  return replaceEntry(async () => {
    await setSecureItem(AUTH_TOKEN_STORAGE_KEY, text);
    return text;
  });
}

export function deleteTokenEntry(): Promise<unknown> {
  return replaceEntry(async () => {
    await deleteSecureItem(AUTH_TOKEN_STORAGE_KEY);
    return null;
  });
}

function replaceEntry(operation: () => Promise<string | null>): Promise<string | null> {
  const previous = entry?.catch(() => null);
  const next = previous ? previous.then(operation) : operation();
  entry = next;
  next.catch(() => {
    // What the store holds now is unknown: ask it again.
    if (entry === next) entry = undefined;
  });
  return next;
}

/** Earlier releases kept the token as clear text among the other entries. */
async function load(): Promise<string | null> {
  const secret = await getSecureItem(AUTH_TOKEN_STORAGE_KEY);
  if (secret !== null) return secret;
  const clearText = await AsyncStorage.getItem(AUTH_TOKEN_STORAGE_KEY);
  if (clearText === null) return null;
  await setSecureItem(AUTH_TOKEN_STORAGE_KEY, clearText);
  await AsyncStorage.removeItem(AUTH_TOKEN_STORAGE_KEY);
  return clearText;
}
