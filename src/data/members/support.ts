import { modelName, platformApiLevel } from 'expo-device';

import { fetchRequest } from '@/api/fetchRequest';
import { useMutate } from '@/api/query/useMutation';
import { createSupportTicketUrl } from '@/api/urls/account';
import { isBrandedApp } from '@/config/brandedApp';
import { useCommunityContext } from '@/data/session/CommunityContext';
import { applicationInfo } from '@/device/applicationInfo/applicationInfo';
import { checkForUpdate } from '@/device/updates/updates';
import { settleWithin } from '@/utils/settleWithin';

export type SupportRequest = {
  text: string;
  area: string;
  type: string;
  attachmentSignedIds: string[];
  isImportant: boolean;
};

/** Time-out of the check for updates: the ticket is sent without its answer. */
const UPDATE_CHECK_LIMIT_MS = 3000;

async function getCodeAge() {
  let isOutdated = false;
  const check = checkForUpdate().then((isAvailable) => {
    isOutdated = isAvailable;
  });
  await settleWithin(UPDATE_CHECK_LIMIT_MS, check);
  return isOutdated ? 'OUTDATED' : 'LATEST';
}

/** Writes to the platform's support, which also learns what the app runs on. */
export function useCreateSupportTicket() {
  const { currentCommunity } = useCommunityContext();
  const createSupportTicket = useMutate(
    async ({ text, area, type, attachmentSignedIds, isImportant }: SupportRequest) =>
      fetchRequest(
        createSupportTicketUrl({ communityId: currentCommunity?.id ?? 0 }),
        {
          method: 'POST',
          body: JSON.stringify({
            text,
            area,
            type,
            app_name: isBrandedApp ? currentCommunity?.name : 'Kovalo',
            app_version: await getCodeAge(),
            app_build: applicationInfo.versionName ?? '0.0.0',
            os_version: `android ${platformApiLevel ?? ''}`.trim(),
            device_model: modelName ?? 'Unknown',
            attachment_signed_ids: attachmentSignedIds,
            isImportant,
          }),
          failure: 'errors.somethingWentWrong',
        },
        true,
      ),
  );
  return { createSupportTicket };
}
