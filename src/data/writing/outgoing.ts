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

/** Begins a try, and gives what ends it when it fails. */
export function startTry(before: Outgoing, state: Outgoing['state'] = 'sending') {
  const hadLine = onlineManager.isOnline();
  const since = before.since ?? getPlatformTime() ?? Date.now();
  changeOutgoing(before, { state, since });
  return (error: unknown) => {
    const isRefused = !isUncertain(error);
    // Neither a refused try has arrived, nor one without a line from its beginning to its end.
    const mayHaveArrived = !isRefused && (hadLine || onlineManager.isOnline());
    changeOutgoing(before, {
      state: 'unsent',
      isTold: false,
      reason: isRefused || error instanceof UnavailableError ? (error as Error).message : undefined,
      // An earlier one still may have.
      since: mayHaveArrived ? since : before.since,
      ...(error instanceof NotFoundError && { isTargetGone: true, edits: undefined }),
    });
    teller.tellSoon();
  };
}
