import { lookFirst, postOnce, type Stored } from '@/api/createOnce';

import { leaveOut } from './changes';
import type { Outgoing, Written } from './records';
import type { FindSent } from './sending';
import { getDraft, isEmpty } from './store';

type Request = { url: string; body: string };

/**
 * Posts words so that the platform stores them once (idempotent). What an earlier try has brought
 * there after all is left out: `find` looks for it first.
 */
export async function sendOnce<T extends Stored>(
  outgoing: Outgoing,
  getRequest: (rest: Written) => Request,
  find: FindSent<T>,
): Promise<T> {
  let rest: Written = outgoing;
  let arrived: T | undefined;
  for (const former of outgoing.tries ?? []) {
    const others = leaveOut(rest, former);
    const found = others && (await lookFirst(() => find(former)));
    if (found) [rest, arrived] = [others, found];
  }
  if (arrived && isEmpty(rest)) return arrived;
  const { text, files } = rest;
  // Others may have been answered while this one waited for its turn.
  const { sent = [] } = getDraft(outgoing.place) ?? {};
  const latest = sent.find(({ key }) => key === outgoing.key) ?? outgoing;
  return postOnce(getRequest(rest), () => find({ ...latest, text, files }));
}

/** Whether a record came to the platform after the words had been sent. Only then can it be these. */
export const isNewer = ({ since, after = 0 }: Outgoing, { id, created_at }: Stored) =>
  since !== undefined && id > after && Date.parse(created_at ?? '') >= since;
