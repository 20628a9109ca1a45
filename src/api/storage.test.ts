import AsyncStorage from '@react-native-async-storage/async-storage';

import * as secureStore from '@/device/secureStore/secureStore';

import { AUTH_TOKEN_STORAGE_KEY, clearStorage, getStorageData, setStorageData } from './storage';

const mockSecrets = new Map<string, string>();
jest.mock('@/device/secureStore/secureStore', () => {
  const later = () => new Promise((resolve) => setTimeout(resolve, 1));
  return {
    getSecureItem: jest.fn(async (key: string) => {
      await later();
      return mockSecrets.get(key) ?? null;
    }),
    setSecureItem: jest.fn(async (key: string, value: string) => {
      await later();
      mockSecrets.set(key, value);
    }),
    deleteSecureItem: jest.fn(async (key: string) => void mockSecrets.delete(key)),
  };
});

beforeEach(clearStorage);

test('values come back as they went in; a key never written gives null', async () => {
  await setStorageData('flag', false);
  expect(await getStorageData('flag')).toBe(false);
  expect(await getStorageData('nothing')).toBeNull();
  await AsyncStorage.setItem('broken', 'secret text');
  await expect(getStorageData('broken')).rejects.toThrow(/^(?!.*secret).*"broken"/);
});

test('the session token stays out of the plain store, in the order of its writes', async () => {
  const results = await Promise.all([
    setStorageData(AUTH_TOKEN_STORAGE_KEY, 'first'),
    getStorageData(AUTH_TOKEN_STORAGE_KEY),
    setStorageData(AUTH_TOKEN_STORAGE_KEY, 'second'),
    getStorageData(AUTH_TOKEN_STORAGE_KEY),
  ]);
  expect(results).toEqual([undefined, 'first', undefined, 'second']);
  expect(mockSecrets.get(AUTH_TOKEN_STORAGE_KEY)).toBe('"second"');
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
  await clearStorage();
  expect(await getStorageData(AUTH_TOKEN_STORAGE_KEY)).toBeNull();
  expect(mockSecrets.size).toBe(0);
});

test('a token that an earlier release left as clear text moves to the secure store', async () => {
  await AsyncStorage.setItem(AUTH_TOKEN_STORAGE_KEY, '"old"');
  await jest.isolateModulesAsync(async () => {
    const fresh = require('./storage') as typeof import('./storage');
    const plain = require('@react-native-async-storage/async-storage') as typeof AsyncStorage;
    await plain.setItem(AUTH_TOKEN_STORAGE_KEY, '"old"');
    expect(await fresh.getStorageData(AUTH_TOKEN_STORAGE_KEY)).toBe('old');
    expect(await plain.getItem(AUTH_TOKEN_STORAGE_KEY)).toBeNull();
  });
  expect(mockSecrets.get(AUTH_TOKEN_STORAGE_KEY)).toBe('"old"');
});

test('a write that the secure store refused fails, and the next read asks the store', async () => {
  await setStorageData(AUTH_TOKEN_STORAGE_KEY, 'kept');
  jest.mocked(secureStore.setSecureItem).mockRejectedValueOnce(new Error('locked'));
  await expect(setStorageData(AUTH_TOKEN_STORAGE_KEY, 'lost')).rejects.toThrow('locked');
  expect(await getStorageData(AUTH_TOKEN_STORAGE_KEY)).toBe('kept');
});

test('after the member has gone nothing more is kept, unless the store could not be cleared', async () => {
  await jest.isolateModulesAsync(async () => {
    const fresh = require('./storage') as typeof import('./storage');
    const plain = require('@react-native-async-storage/async-storage') as typeof AsyncStorage;
    jest.mocked(plain.clear).mockRejectedValueOnce(new Error('locked'));
    await expect(fresh.clearStorageForGood()).rejects.toThrow('locked');
    await fresh.setStorageData('draft', 'text');
    expect(await fresh.getStorageData('draft')).toBe('text');

    await fresh.setStorageData(AUTH_TOKEN_STORAGE_KEY, 'next');
    await fresh.clearStorageForGood([AUTH_TOKEN_STORAGE_KEY]);
    await fresh.setStorageData('draft', 'late text');
    expect(await fresh.getStorageData('draft')).toBeNull();
    expect(await fresh.getStorageData(AUTH_TOKEN_STORAGE_KEY)).toBe('next');
  });
});
