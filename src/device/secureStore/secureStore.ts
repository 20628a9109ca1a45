/*
 * Passes each call straight to Expo's secure store, whose promises and failures reach the caller
 * unchanged; a missing key gives null.
 */
import * as ExpoSecureStore from 'expo-secure-store';

import type { SecureStore } from './types';

export const getSecureItem: SecureStore['getSecureItem'] = (key) =>
  ExpoSecureStore.getItemAsync(key);

export const setSecureItem: SecureStore['setSecureItem'] = (key, value) =>
  ExpoSecureStore.setItemAsync(key, value);

export const deleteSecureItem: SecureStore['deleteSecureItem'] = (key) =>
  ExpoSecureStore.deleteItemAsync(key);
