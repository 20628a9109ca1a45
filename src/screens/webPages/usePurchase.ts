import { useEffect, useEffectEvent } from 'react';

import { refreshEvent, showTicketBought } from '@/data/events/ticket';
import { POST_KEY } from '@/data/posts/keys';
import { useGetPostApi } from '@/data/posts/queries';
import type { Post } from '@/data/posts/records';
import { followPayment } from '@/data/purchases/followPayment';
import { SPACE_KEY } from '@/data/spaces/keys';
import { isLockedForViewer } from '@/data/spaces/lock';
import { useGetSpaceApi } from '@/data/spaces/queries';
import type { Space } from '@/data/spaces/records';
import { refreshSpace } from '@/data/spaces/refreshSpace';

type Sale = { communityId: number; event: Post | undefined; space: Space | null };

const hasTicket = ({ rsvp_status }: Post) => rsvp_status === 'yes';
const isOpen = (space: Space) => !isLockedForViewer(space);

/**
 * Whether the platform says by now that the member has what the checkout sells. Some payments are
 * confirmed where no page can tell the app: banks have pages of their own, which open in the browser
 * and end there, and a slow payment may come in while the member looks at the checkout once more.
 */
export function usePurchase({ communityId, event, space }: Sale) {
  const lockedId = space && isLockedForViewer(space) ? space.id : undefined;
  const afterReturns = { refetchOnWindowFocus: true } as const;
  const { space: spaceNow } = useGetSpaceApi(lockedId, afterReturns);
  const eventId = event?.id ?? 0;
  const spaceId = event?.space?.id;
  const { data: eventNow } = useGetPostApi({
    postId: eventId,
    spaceId,
    communityId,
    ...afterReturns,
  });

  const follow = useEffectEvent(async () => {
    if (event) {
      refreshEvent({ communityId, eventId });
      const key = [POST_KEY, communityId, eventId, spaceId];
      if (!(await followPayment({ key, isBought: hasTicket }))) return;
      showTicketBought({ communityId, eventId });
      refreshEvent({ communityId, eventId });
    } else if (lockedId) {
      const key = [SPACE_KEY, communityId, lockedId];
      if (await followPayment({ key, isBought: isOpen })) await refreshSpace(communityId, lockedId);
    }
  });
  useEffect(() => () => void follow(), []);

  return Boolean((lockedId && spaceNow && isOpen(spaceNow)) || (eventNow && hasTicket(eventNow)));
}
