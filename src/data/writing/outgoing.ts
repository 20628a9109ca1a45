/** An entry of the outbox, from its making to the end of a try. */

import { focusManager } from '@tanstack/react-query';

import { isUncertain } from '@/api/lostAnswer';
import { getPlatformTime } from '@/api/platformClock';

import type { Outgoing, Written } from './records';

const START = Date.now();
let lastKey = START;

export const isOfThisRun = ({ key }: Outgoing) => Number(key) > START;

export const toOutgoing = (place: string, written: Written): Outgoing => ({
  ...written,
  place,
  key: String(++lastKey),
  state: 'unsent',
});

export const startTry = ({ since }: Outgoing) => ({
  state: 'sending' as const,
  since: since ?? getPlatformTime() ?? Date.now(),
  isTold: false,
});

/** `before` is the entry as it was when the try began. */
export const endTry = (before: Outgoing, error: unknown): Partial<Outgoing> => ({
  state: 'unsent',
  // A refused try hasn't arrived; an earlier one still may have.
  ...(!isUncertain(error) && { since: before.since }),
  // By the request's alert, unless the phone was put away.
  isTold: focusManager.isFocused(),
});
