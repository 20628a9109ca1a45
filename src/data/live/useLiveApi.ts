import { ask, createOnce } from '@/api/createOnce';
import { asList } from '@/api/query/asList';
import { useMutation } from '@/api/query/useMutation';
import { alertReason } from '@/api/sayRefusal';
import { getCreateLiveUrl } from '@/api/urls/events';
import { getLiveBannersUrl } from '@/api/urls/home';
import type { LiveBanner } from '@/data/home/queries';
import { useCommunityId } from '@/data/session/useCommunityId';

import { getLiveRequestBody } from './getLiveRequestBody';
import type { NewLiveRoom } from './records';

type LiveRoom = { id: number };

/** Starts a live room; the live itself runs on the community's site. */
export function useLiveApi() {
  const communityId = useCommunityId();
  const { mutateAsync, isLoading } = useMutation(
    (room: NewLiveRoom) =>
      createOnce<LiveRoom>(
        {
          url: getCreateLiveUrl({ communityId }),
          body: JSON.stringify(getLiveRequestBody(room)),
        },
        async (isNew) => {
          const banners = await ask<{ record?: LiveBanner }[]>(getLiveBannersUrl({ communityId }));
          return asList(banners)
            .flatMap(({ record }) => record ?? [])
            .map(({ live_at, ...live }) => ({ ...live, created_at: live_at }))
            .find((live) => isNew(live) && live.name === room.name);
        },
      ),
    { onError: alertReason },
  );
  return { createLive: mutateAsync, isLoading };
}
