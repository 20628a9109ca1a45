import { fetchRequest } from '@/api/fetchRequest';
import { useMutation } from '@/api/query/useMutation';
import { setStorageData } from '@/api/storage';
import { getRegisterDeviceUrl } from '@/api/urls/session';
import { captureMessage } from '@/app/crashReporting';
import type { DeviceInfo } from '@/contexts/DeviceInfoContext';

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
