/** An entry of the outbox, from its making to the end of a try. */

import { isUncertain } from '@/api/lostAnswer';
import { getPlatformTime } from '@/api/platformClock';
import { NotFoundError } from '@/api/RefusedError';

import type { Outgoing, Written } from './records';
import { changeOutgoing } from './store';

let lastKey = Date.now();

/** Where the member writes now. There they see by themselves what becomes of a text. */
export const inFront: { current: Outgoing['from'] } = { current: undefined };

/** Called after each try that fails. */
export const failureListeners = new Set<() => void>();

export const toOutgoing = (place: string, written: Written): Outgoing => ({
  ...written,
  place,
  key: String(++lastKey),
  state: 'unsent',
  from: inFront.current,
});

export const startTry = ({ since }: Outgoing) => ({
  state: 'sending' as const,
  since: since ?? getPlatformTime() ?? Date.now(),
  reason: undefined,
  isTold: false,
});

/** `before` is the entry as it was when the try began. */
export function endTry(before: Outgoing, error: unknown) {
  changeOutgoing(before, {
    state: 'unsent',
    // A refused try hasn't arrived; an earlier one still may have.
    ...(!isUncertain(error) && { since: before.since, reason: (error as Error).message }),
    ...(error instanceof NotFoundError && { isTargetGone: true, edits: undefined }),
  });
  failureListeners.forEach((listener) => listener());
}
