import { getBaseConfig } from '@/api/fetchRequest';
import { handleApiError } from '@/api/handleApiError';
import { getStorageData } from '@/api/storage';
import { t } from '@/i18n/translate';
import { settleWithin } from '@/utils/settleWithin';

import { useCommunitiesContext } from './CommunitiesContext';
import { DEVICE_SERVER_ID_KEY, useLogoutRegisteredDeviceApi } from './deviceRegistration';
import { forgetMember } from './forgetMember';
import { endWebSessions } from './webSession';

/** The longest that signing out waits for the server. */
const TIME_LIMIT_MS = 3000;

/** Forgets the member on this device and starts the app anew. */
export function useLogout() {
  const { communities } = useCommunitiesContext();
  const { logoutRegisteredDevice } = useLogoutRegisteredDeviceApi();

  /** Private messages would go on arriving. */
  const endPushes = async () => {
    const registeredDeviceId = await getStorageData<string>(DEVICE_SERVER_ID_KEY);
    if (registeredDeviceId) await logoutRegisteredDevice({ registeredDeviceId });
  };
  /** The communities' pages know the member by sessions of their own. */
  const endSessionsOfPages = async () => {
    const { headers } = await getBaseConfig(true);
    await endWebSessions(headers.Authorization ?? '', communities);
  };

  return async () => {
    // Both need the token, which goes next.
    await settleWithin(TIME_LIMIT_MS, Promise.allSettled([endPushes(), endSessionsOfPages()]));
    await forgetMember().catch(() =>
      handleApiError({ errorMessage: t('errors.somethingWentWrong') }),
    );
  };
}
