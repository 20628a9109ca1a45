import { renderHook, waitFor } from '@testing-library/react-native';

import { fetchRequest } from '@/api/fetchRequest';
import { clearStorage, setStorageData } from '@/api/storage';
import * as brandedApp from '@/config/brandedApp';
import { loadFonts } from '@/device/fonts/fonts';

import { useLoadAppSettings } from './useLoadAppSettings';

jest.mock('@/api/fetchRequest', () => ({ fetchRequest: jest.fn() }));
jest.mock('@/config/brandedApp', () => ({ __esModule: true, isBrandedApp: true }));
jest.mock('@/device/fonts/fonts', () => ({ loadFonts: jest.fn(async () => {}) }));

const request = jest.mocked(fetchRequest);

async function load() {
  const { result } = renderHook(useLoadAppSettings);
  await waitFor(() => expect(result.current.isLoadingComplete).toBe(true));
  return result.current.shouldShowOnboarding;
}

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  request.mockReset().mockResolvedValue({ id: 7, enabled: true });
  await clearStorage();
});

test('a branded build begins with its onboarding until the device has seen it', async () => {
  expect(await load()).toBe(true);
  expect(request).toHaveBeenCalledWith(expect.stringMatching(/\/v3\/onboarding_settings$/));
  await setStorageData('onboarding_7', 'true');
  expect(await load()).toBe(false);
});

test('the app starts without onboarding when anything on the way fails', async () => {
  request.mockRejectedValueOnce(new Error('offline'));
  expect(await load()).toBe(false);
  request.mockResolvedValueOnce({});
  expect(await load()).toBe(false);
  jest.mocked(loadFonts).mockRejectedValueOnce(new Error('no such face'));
  expect(await load()).toBe(false);
});

test('the platform’s own app asks for no onboarding', async () => {
  jest.replaceProperty(brandedApp, 'isBrandedApp', false);
  expect(await load()).toBe(false);
  expect(request).not.toHaveBeenCalled();
});
