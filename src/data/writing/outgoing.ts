/** An entry of the outbox, from its making to the end of a try. */

import { onlineManager } from '@tanstack/react-query';

import { isUncertain } from '@/api/lostAnswer';
import { getPlatformTime } from '@/api/platformClock';
import { NotFoundError } from '@/api/RefusedError';
import { UnavailableError } from '@/api/UnavailableError';
import { getTargetInFront } from '@/routes/getTargetInFront';

import type { Outgoing, Written } from './records';
import { changeOutgoing } from './store';

let lastKey = Date.now();

type PlaceInFront = { place: string; name?: string; communityId?: number; commentId?: number };

/** Where the member writes now, and sees by themselves what becomes of a text. */
export const inFront: { current?: PlaceInFront } = {};

/** Tells of what has failed out of sight, once it is calm. Whoever can lead there fills it in. */
export const teller = { tellSoon: () => {} };

export function toOutgoing(place: string, written: Written): Outgoing {
  const { name, communityId } = inFront.current ?? {};
  const from = { name, communityId, target: getTargetInFront() };
  return { ...written, place, key: String(++lastKey), state: 'unsent', from };
}

/** Without a line nothing leaves the phone, so there is no doubt about it. */
export const startTry = ({ since }: Outgoing) => ({
  state: 'sending' as const,
  since: since ?? (onlineManager.isOnline() ? (getPlatformTime() ?? Date.now()) : undefined),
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
  teller.tellSoon();
}
