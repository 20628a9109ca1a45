import { useEffect, useState } from 'react';

import { hasTicket } from '@/data/events/ticket';
import { useGetPostApi } from '@/data/posts/queries';
import type { Post } from '@/data/posts/records';
import { isLockedForViewer } from '@/data/spaces/lock';
import { useGetSpaceApi } from '@/data/spaces/queries';
import type { Space } from '@/data/spaces/records';

type Sale = { communityId: number; event: Post | undefined; space: Space | null };

/** When the checkout of each thing for sale was left: its payment may still be on its way. */
const leftAt = new Map<string, number>();
const ON_ITS_WAY_MS = 5 * 60_000;
const POLL_MS = 10_000;

/**
 * Whether the platform says by now that the member has what the checkout sells. Some payments are
 * confirmed where no page can tell the app: banks have pages of their own, which open in the browser
 * and end there, and a page never hears of a payment that comes in late or whose answer is lost.
 */
export function usePurchase({ communityId, event, space }: Sale) {
  // Who counts as going before they have paid has a ticket only when the page says so.
  const eventId = event && !hasTicket(event) ? event.id : 0;
  const lockedId = space && isLockedForViewer(space) ? space.id : undefined;

  const sale = eventId || lockedId ? `${communityId} ${eventId} ${lockedId}` : '';
  const [isOpenedAgain] = useState(() => Date.now() - (leftAt.get(sale) ?? 0) < ON_ITS_WAY_MS);
  useEffect(() => {
    if (sale) return () => void leftAt.set(sale, Date.now());
  }, [sale]);

  const watch = { refetchOnWindowFocus: true, refetchInterval: POLL_MS } as const;
  const { space: spaceNow } = useGetSpaceApi(lockedId, watch);
  const { data: eventNow } = useGetPostApi({
    postId: eventId,
    spaceId: event?.space?.id,
    communityId,
    watch,
  });
  const isBought =
    (lockedId && spaceNow && !isLockedForViewer(spaceNow)) || (eventNow && hasTicket(eventNow));
  return { isBought: Boolean(isBought), isOpenedAgain };
}
