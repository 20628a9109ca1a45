import { ask } from '@/api/ask';
import { createOnce } from '@/api/createOnce';
import type { Stored } from '@/api/lostAnswer';
import apiClient from '@/api/query/apiClient';
import { useMutate } from '@/api/query/useMutation';
import { alertReason, alertUnsent } from '@/api/sayRefusal';
import { UnansweredError } from '@/api/UnansweredError';
import { getCreateLiveUrl } from '@/api/urls/events';
import { getLiveBannersUrl } from '@/api/urls/home';
import { LIVE_BANNERS_KEY } from '@/data/home/keys';
import type { LiveBanner } from '@/data/home/queries';
import { useCommunityId } from '@/data/session/useCommunityId';
import { showAlert } from '@/device/alert/alert';
import { t } from '@/i18n/translate';

import { getLiveRequestBody } from './getLiveRequestBody';
import type { NewLiveRoom } from './records';

type LiveRoom = { id: number };

/** Starts a live room; the live itself runs on the community's site. */
export function useLiveApi() {
  const communityId = useCommunityId();
  const createLive = useMutate(
    (room: NewLiveRoom) =>
      createOnce<LiveRoom>(
        {
          url: getCreateLiveUrl({ communityId }),
          body: JSON.stringify(getLiveRequestBody(room)),
        },
        (isNew, mayAsk) => findNewLive(communityId, room.name, isNew, mayAsk),
      ),
    {
      // A member who has left the form finds the live room in the banner.
      onSuccess: () => void apiClient.invalidateQueries([LIVE_BANNERS_KEY, communityId]),
      onError: (error) =>
        error instanceof UnansweredError
          ? alertUnsent(error, 'errors.requestFailed')
          : alertReason(error),
    },
  );
  return { createLive };
}

/**
 * A live room can be recognised only by its name and age, and one without a title gets its name from
 * the platform. Where it may be somebody else's, the member can tell.
 */
async function findNewLive(
  communityId: number,
  name: string,
  isNew: (live: Stored) => boolean,
  mayAsk: boolean,
) {
  const banners = await ask<{ record?: LiveBanner }[]>(
    getLiveBannersUrl({ communityId }),
    Array.isArray,
  );
  const lives = banners
    .flatMap(({ record }) => record ?? [])
    .map(({ live_at, ...live }) => ({ ...live, created_at: live_at }))
    .filter((live) => isNew(live) && (!name || live.name === name));
  if (name && lives.length === 1) return lives[0];
  if (mayAsk) for (const live of lives) if (await isOwn(live)) return live;
  return undefined;
}

const isOwn = ({ name }: { name: string }) =>
  new Promise<boolean>((answer) => {
    showAlert(t('createLive.isYours'), name, [
      { text: t('createLive.startAnother'), onPress: () => answer(false) },
      { text: t('createLive.open'), onPress: () => answer(true) },
    ]);
  });
