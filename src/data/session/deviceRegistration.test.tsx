/*
 * Runs `useRegisterDevice` inside the real device info provider and query client, with only the
 * request and the push module mocked. `start` mounts the hook and returns the token that the
 * context then holds. The tests go on to check what was sent to the server and which id is left in
 * storage.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { fetchRequest } from '@/api/fetchRequest';
import { queryClient } from '@/api/query/queryClient';
import { QueryClientProviderWrapper } from '@/api/query/QueryClientProviderWrapper';
import { getStorageData, setStorageData } from '@/api/storage';
import * as push from '@/device/push/push';

import { DeviceInfoProvider, useDeviceInfoContext } from './DeviceInfoContext';
import { DEVICE_SERVER_ID_KEY, useRegisterDevice } from './deviceRegistration';

jest.mock('@/api/fetchRequest');
jest.mock('@/device/push/push', () => ({
  isPushAvailable: true,
  preparePushChannel: jest.fn(async () => {}),
  hasPushPermission: jest.fn(async () => false),
  requestPushPermission: jest.fn(async () => true),
  getPushToken: jest.fn(async () => ({ data: 'token', type: 'android' })),
}));

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProviderWrapper client={queryClient}>
    <DeviceInfoProvider>{children}</DeviceInfoProvider>
  </QueryClientProviderWrapper>
);

const start = async () => {
  const { result } = renderHook(
    () => {
      useRegisterDevice();
      return useDeviceInfoContext().deviceInfo;
    },
    { wrapper },
  );
  // The type is 'android' for a refused permission too, because the empty token carries it as
  // well. So this wait also ends where there is no token.
  await waitFor(() => expect(result.current.deviceType).toBe('android'));
  return result.current.deviceToken;
};

beforeEach(() => {
  jest.mocked(fetchRequest).mockReset();
  queryClient.clear();
});

test('the device is registered, and its id on the server kept for the sign-out', async () => {
  jest.mocked(fetchRequest).mockResolvedValue({ id: 42 });
  expect(await start()).toBe('token');
  // The number 42 is stored as text. It is written only after the server's answer, later than the
  // token that `start` waits for.
  await waitFor(async () => expect(await getStorageData(DEVICE_SERVER_ID_KEY)).toBe('42'));
  const body = jest.mocked(fetchRequest).mock.lastCall?.[1]?.body;
  expect(JSON.parse(body ?? '')).toEqual({ device_token: 'token', device_type: 'android' });
});

test('an answer without an id leaves the kept one alone', async () => {
  await setStorageData(DEVICE_SERVER_ID_KEY, '41');
  jest.mocked(fetchRequest).mockResolvedValue({});
  await start();
  await waitFor(() => expect(fetchRequest).toHaveBeenCalled());
  expect(await getStorageData(DEVICE_SERVER_ID_KEY)).toBe('41');
});

test('a member who wants no notifications is left in peace', async () => {
  // `hasPushPermission` answers false in the mock, so this refusal decides: the token stays empty,
  // and the hook skips the request.
  jest.mocked(push.requestPushPermission).mockResolvedValue(false);
  expect(await start()).toBe('');
  expect(fetchRequest).not.toHaveBeenCalled();
});
