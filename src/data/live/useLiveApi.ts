import { ask } from '@/api/ask';
import { hasArrivedWith, postOnce } from '@/api/lostAnswer';
import { getPlatformTime } from '@/api/platformClock';
import apiClient from '@/api/query/apiClient';
import { useMutate } from '@/api/query/useMutation';
import { getCreateLiveUrl } from '@/api/urls/events';
import { getLiveBannersUrl } from '@/api/urls/home';
import { LIVE_BANNERS_KEY } from '@/data/home/keys';
import type { LiveBanner } from '@/data/home/queries';
import { useCommunityId } from '@/data/session/useCommunityId';

import { getLiveRequestBody } from './getLiveRequestBody';
import type { NewLiveRoom } from './records';

type LiveRoom = { id: number };

/** Starts a live room; the live itself runs on the community's site. */
export function useLiveApi() {
  const communityId = useCommunityId();
  const createLive = useMutate(
    (room: NewLiveRoom) => {
      const since = getPlatformTime();
      return postOnce<LiveRoom>(
        {
          url: getCreateLiveUrl({ communityId }),
          body: JSON.stringify(getLiveRequestBody(room)),
          failure: 'errors.somethingWentWrong',
        },
        () => findLive(communityId, room.name, since),
      );
    },
    {
      // A member who has left the form finds the live room in the banner.
      onSuccess: () => void apiClient.invalidateQueries([LIVE_BANNERS_KEY, communityId]),
    },
  );
  return { createLive };
}

/** A live room can be recognised only by its name and age. */
async function findLive(communityId: number, name: string, since: number | undefined) {
  const banners = await ask<{ record?: LiveBanner }[]>(
    getLiveBannersUrl({ communityId }),
    Array.isArray,
  );
  return banners
    .flatMap(({ record }) => record ?? [])
    .find(
      (live) => live.name === name && hasArrivedWith(since, { ...live, created_at: live.live_at }),
    );
}
