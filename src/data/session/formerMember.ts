import { fetchRequest, type RequestHeaders } from '@/api/fetchRequest';
import { RefusedError } from '@/api/RefusedError';
import type { UnansweredError } from '@/api/UnansweredError';
import { getLogoutDeviceUrl } from '@/api/urls/session';
import { captureMessage } from '@/config/crashReporting/crashReporting';
import { deleteSecureItem, getSecureItem, setSecureItem } from '@/device/secureStore/secureStore';
import { settleWithin } from '@/utils/settleWithin';

import { endWebSession } from './webSession';

/** What is left to end on servers after a sign-out. It takes the member's own authorization. */
export type Traces = { headers: RequestHeaders; deviceId: string | null; sites: string[] };

const KEY = 'former-member';

/** The longest that this waits for the sites. */
const TIME_LIMIT_MS = 3000;

export const noteTraces = (traces: Traces) => setSecureItem(KEY, JSON.stringify(traces));

export const readTraces = async () =>
  JSON.parse((await getSecureItem(KEY)) ?? 'null') as Traces | null;

/** To be called before the device forgets the session. What can't be noted has only this one try. */
export const leaveTraces = (traces: Traces) =>
  noteTraces(traces).then(endTraces, () => end(traces));

let ending: Promise<void> | undefined;

/**
 * Finishes the sign-out of a former member on the servers, so that none of their notifications
 * arrive here. Rejects while something is left, as without a network: nobody else may be registered
 * until then.
 */
export const endTraces = () =>
  (ending ??= endNoted().finally(() => {
    ending = undefined;
  }));

async function endNoted() {
  const noted = await getSecureItem(KEY);
  if (!noted) return;
  await end(JSON.parse(noted) as Traces);
  // Meanwhile the next member may have signed out, too.
  if ((await getSecureItem(KEY)) === noted) await deleteSecureItem(KEY);
}

async function end({ headers, deviceId, sites }: Traces) {
  // Loaded here, because a start without a session doesn't need it.
  const { endPushes } = await import('@/device/push/push');
  const pages = Promise.allSettled(
    sites.map((site) => endWebSession(site, headers.Authorization ?? '')),
  );
  await Promise.all([endPushes(), deviceId && logoutDevice(deviceId, headers)]);
  // Not awaited for long: a site may be gone for good, and the phone's cookies are deleted anyway.
  await settleWithin(TIME_LIMIT_MS, pages);
}

async function logoutDevice(id: string, headers: RequestHeaders) {
  try {
    await fetchRequest(getLogoutDeviceUrl(id), { method: 'POST', headers, isSilent: true });
  } catch (error) {
    // The server no longer knows the device, or the session, and may say so with a web page.
    const { status } = error as Partial<UnansweredError>;
    if (error instanceof RefusedError || status === 401 || status === 404) return;
    console.error(error);
    captureMessage('unable to logout device');
    throw error;
  }
}
