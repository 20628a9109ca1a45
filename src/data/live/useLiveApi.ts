import { fetchRequest } from '@/api/fetchRequest';
import { useMutation } from '@/api/query/useMutation';
import { alertReason } from '@/api/sayRefusal';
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
    { onError: alertReason },
  );
  return { createLive: mutateAsync, isLoading };
}
