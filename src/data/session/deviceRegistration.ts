import { useEffect, useEffectEvent } from 'react';

import { fetchRequest } from '@/api/fetchRequest';
import { useMutation } from '@/api/query/useMutation';
import { setStorageData } from '@/api/storage';
import { getRegisterDeviceUrl } from '@/api/urls/session';
import { captureMessage } from '@/config/crashReporting/crashReporting';
import {
  getPushToken,
  hasPushPermission,
  isPushAvailable,
  preparePushChannel,
  requestPushPermission,
} from '@/device/push/push';

import { useDeviceInfoContext, type DeviceInfo } from './DeviceInfoContext';
import { endTraces } from './formerMember';

const NO_TOKEN = { data: '', type: 'android' };

/** The device's push token, empty when there is none or the member wants no notifications. */
export async function getDevicePushIdAsync(): Promise<{ data: string; type: string }> {
  if (!isPushAvailable) return NO_TOKEN;
  // Without a channel the system would neither ask for the permission nor show anything.
  await preparePushChannel();
  const isAllowed = (await hasPushPermission()) || (await requestPushPermission());
  if (!isAllowed) return NO_TOKEN;
  return (await getPushToken()) ?? NO_TOKEN;
}

/** Where the device keeps the id that the server gave it; signing out needs it. */
export const DEVICE_SERVER_ID_KEY = 'device-server-id';

/** Tells the server where the member's notifications go. */
export function useRegisterDeviceApi() {
  const { mutateAsync, isLoading } = useMutation(
    ({ deviceToken, deviceType }: DeviceInfo) =>
      fetchRequest<{ id?: number | string }>(
        getRegisterDeviceUrl(),
        {
          method: 'POST',
          body: JSON.stringify({
            device_token: deviceToken,
            device_type: deviceType || 'android',
          }),
          isSilent: true,
        },
        true,
      ),
    {
      async onSuccess({ id }) {
        if (id) await setStorageData(DEVICE_SERVER_ID_KEY, String(id));
      },
      onError(error) {
        console.error(error);
        captureMessage('unable to register device');
      },
    },
  );
  return { registerDevice: mutateAsync, isLoading };
}

/** Registers the device for notifications each time the signed-in app starts. */
export function useRegisterDevice() {
  const { setDeviceInfo } = useDeviceInfoContext();
  const { registerDevice } = useRegisterDeviceApi();

  const register = useEffectEvent(async () => {
    // First finishes the former member's sign-out: otherwise their notifications would still arrive
    // here, or the sign-out would later remove the new token.
    await endTraces();
    const { data: deviceToken, type: deviceType } = await getDevicePushIdAsync();
    setDeviceInfo({ deviceToken, deviceType });
    if (deviceToken) await registerDevice({ deviceToken, deviceType });
  });
  useEffect(() => {
    register().catch((error: unknown) => console.warn('No push notifications:', error));
  }, []);
}
