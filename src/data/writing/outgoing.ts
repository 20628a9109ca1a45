/** An entry of the outbox, from its making to the end of a try. */

import { isUncertain } from '@/api/lostAnswer';
import { getPlatformTime } from '@/api/platformClock';
import { NotFoundError } from '@/api/RefusedError';
import { UnavailableError } from '@/api/UnavailableError';
import { getScreenInFront } from '@/routes/getScreenInFront';

import type { Outgoing, Written } from './records';
import { changeOutgoing } from './store';

let lastKey = Date.now();

/** Where the member writes now, and sees by themselves what becomes of a text. */
export const inFront: { current?: { place: string; name?: string } } = {};

type UnsentNotice = { tellSoon: () => void; communityId?: number };

/**
 * Tells of what wasn't sent and is out of sight; filled in by whoever can lead there, in the community of
 * the tabs.
 */
export const unsentNotice: UnsentNotice = { tellSoon: () => {} };

export function toOutgoing(place: string, written: Written): Outgoing {
  const { title, target } = getScreenInFront();
  const { communityId } = unsentNotice;
  const from = { name: inFront.current?.name ?? title, communityId, target };
  return { ...written, place, key: String(++lastKey), state: 'unsent', from };
}

export const startTry = ({ since }: Outgoing) => ({
  state: 'sending' as const,
  since: since ?? getPlatformTime() ?? Date.now(),
});

/** `before` is the entry as it was when the try began. */
export function endTry(before: Outgoing, error: unknown) {
  const isRefused = !isUncertain(error);
  changeOutgoing(before, {
    state: 'unsent',
    isTold: false,
    reason: isRefused || error instanceof UnavailableError ? (error as Error).message : undefined,
    // A refused try hasn't arrived; an earlier one still may have.
    ...(isRefused && { since: before.since }),
    ...(error instanceof NotFoundError && { isTargetGone: true, edits: undefined }),
  });
  unsentNotice.tellSoon();
}
