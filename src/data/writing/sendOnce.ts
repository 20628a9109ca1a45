import { isMadeSince, lookFirst, postOnce, type Post, type Stored } from '@/api/lostAnswer';
import { getPlatformTime } from '@/api/platformClock';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';

import type { Outgoing } from './records';

/** Gives the stored form of exactly this text, if the platform has it. */
export type FindSent<T extends Stored = Stored> = (outgoing: Outgoing) => Promise<T | undefined>;

/** Posts a text so that the platform stores it once (idempotent): an earlier try may have arrived. */
export async function sendOnce<T extends Stored>(
  outgoing: Outgoing,
  request: Post<T>,
  find: FindSent<T>,
): Promise<T> {
  const arrived = outgoing.since && (await lookFirst(() => find(outgoing)));
  if (arrived) {
    showToast(t('errors.hasArrived'));
    return arrived;
  }
  const { since = getPlatformTime() } = outgoing;
  return postOnce<T>({ ...request, isSilent: true }, () => find({ ...outgoing, since }));
}

/** Whether a record came to the platform since the text was sent. Only then can it be this one. */
export const isNewer = ({ since }: Outgoing, record: Stored) => isMadeSince(since, record);
