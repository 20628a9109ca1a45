import { clearStorage, getStorageData } from '@/api/storage';
import { reloadApp } from '@/device/updates/updates';
import { settleWithin } from '@/utils/settleWithin';

import { useLogoutRegisteredDeviceApi, DEVICE_SERVER_ID_KEY } from './deviceRegistration';

/** The longest that signing out waits for the server. */
const TIME_LIMIT_MS = 3000;

/** Forgets the member on this device and starts the app anew. */
export function useLogout() {
  const { logoutRegisteredDevice } = useLogoutRegisteredDeviceApi();

  return async () => {
    const registeredDeviceId = await getStorageData<string>(DEVICE_SERVER_ID_KEY);
    // Private messages would go on arriving; the request needs the token that goes next.
    if (registeredDeviceId) {
      await settleWithin(TIME_LIMIT_MS, logoutRegisteredDevice({ registeredDeviceId }));
    }
    await clearStorage();
    await reloadApp();
  };
}
