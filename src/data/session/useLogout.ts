import { getBaseConfig } from '@/api/fetchRequest';
import { handleApiError } from '@/api/handleApiError';
import { getStorageData } from '@/api/storage';
import { t } from '@/i18n/translate';

import { useCommunitiesContext } from './CommunitiesContext';
import { DEVICE_SERVER_ID_KEY } from './deviceRegistration';
import { forgetMember } from './forgetMember';
import type { Traces } from './formerMember';
import { getOpenSites } from './webSession';

/** Forgets the member on this device and starts the app anew. */
export function useLogout() {
  const { communities } = useCommunitiesContext();

  const findTraces = async (): Promise<Traces> => ({
    headers: (await getBaseConfig(true)).headers,
    deviceId: await getStorageData<string>(DEVICE_SERVER_ID_KEY),
    sites: await getOpenSites(communities),
  });

  return async () => {
    const traces = await findTraces().catch(() => undefined);
    await forgetMember(undefined, traces).catch(() =>
      handleApiError({ errorMessage: t('errors.somethingWentWrong') }),
    );
  };
}
