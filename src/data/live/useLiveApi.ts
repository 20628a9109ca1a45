import { fetchRequest } from '@/api/fetchRequest';
import { handleApiError } from '@/api/handleApiError';
import { useMutation } from '@/api/query/useMutation';
import { UnavailableError } from '@/api/UnavailableError';
import { getCreateLiveUrl } from '@/api/urls/events';
import { useCommunityId } from '@/data/session/useCommunityId';
import { t } from '@/i18n/translate';

import { getLiveRequestBody } from './getLiveRequestBody';
import type { NewLiveRoom } from './records';

type LiveRoom = { id: number };

/** Starts a live room; the live itself runs on the community's site. */
export function useLiveApi() {
  const communityId = useCommunityId();
  const { mutateAsync, isLoading } = useMutation(
    async (room: NewLiveRoom) => {
      const created = await fetchRequest<Partial<LiveRoom> | null>(
        getCreateLiveUrl({ communityId }),
        { method: 'POST', body: JSON.stringify(getLiveRequestBody(room)) },
        true,
      );
      if (!created?.id) throw new Error(t('errors.requestFailed'));
      return created as LiveRoom;
    },
    {
      onError(error) {
        // An outage has been said by the request itself.
        if (error instanceof UnavailableError) return;
        handleApiError({ errorMessage: error.message, skipMonitoring: true });
      },
    },
  );
  return { createLive: mutateAsync, isLoading };
}
