import type { SecureStore } from './types';

// A browser has no encrypted store. The prefix keeps these entries apart from the plain store,
// which is the same `localStorage` there.
const storageKey = (key: string) => `secure:${key}`;

export const getSecureItem: SecureStore['getSecureItem'] = async (key) =>
  window.localStorage.getItem(storageKey(key));

export const setSecureItem: SecureStore['setSecureItem'] = async (key, value) =>
  window.localStorage.setItem(storageKey(key), value);

export const deleteSecureItem: SecureStore['deleteSecureItem'] = async (key) =>
  window.localStorage.removeItem(storageKey(key));
