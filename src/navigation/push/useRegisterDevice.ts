/*
 * Gets the push token once per mount, shares it through the device context and sends it to the
 * server.
 */
import { useEffect, useEffectEvent } from 'react';

import { useDeviceInfoContext } from '@/contexts/DeviceInfoContext';

import { getDevicePushIdAsync } from './getDevicePushIdAsync';
import { useRegisterDeviceApi } from './useRegisterDeviceApi';

/** Registers the device for notifications each time the signed-in app starts. */
export function useRegisterDevice() {
  const { setDeviceInfo } = useDeviceInfoContext();
  const { registerDevice } = useRegisterDeviceApi();

  const register = useEffectEvent(async () => {
    const { data: deviceToken, type: deviceType } = await getDevicePushIdAsync();
    // Set even when the token is empty, so the context also learns that this device has none. Only
    // the server is left out then.
    setDeviceInfo({ deviceToken, deviceType });
    if (deviceToken) await registerDevice({ deviceToken, deviceType });
  });
  // A refused permission ends quietly with an empty token; this warning is for calls that throw.
  useEffect(() => {
    register().catch((error: unknown) => console.warn('No push notifications:', error));
  }, []);
}
