/*
 * Posts to the logout address of one registered device and gives the caller the function that
 * starts it, together with its loading state. A failure is written to the console and reported as
 * a fixed message that doesn't contain the device id.
 */
import { fetchRequest } from '@/api/fetchRequest';
import { useMutation } from '@/api/query/useMutation';
import { getLogoutDeviceUrl } from '@/api/urls/session';
import { captureMessage } from '@/app/crashReporting';

/** Ends the member's notifications on this device; the id stands under `DEVICE_SERVER_ID_KEY`. */
export function useLogoutRegisteredDeviceApi() {
  const { mutateAsync, isLoading } = useMutation(
    ({ registeredDeviceId }: { registeredDeviceId: string }) =>
      fetchRequest(getLogoutDeviceUrl(registeredDeviceId), { method: 'POST' }, true),
    {
      onError(error) {
        console.error(error);
        captureMessage('unable to logout device');
      },
    },
  );
  return { logoutRegisteredDevice: mutateAsync, isLoading };
}
