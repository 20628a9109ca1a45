import { fetchRequest, type RequestHeaders } from '@/api/fetchRequest';
import { RefusedError } from '@/api/RefusedError';
import { getLogoutDeviceUrl } from '@/api/urls/session';
import { captureMessage } from '@/config/crashReporting/crashReporting';
import { deleteSecureItem, getSecureItem, setSecureItem } from '@/device/secureStore/secureStore';
import { settleWithin } from '@/utils/settleWithin';

import { endWebSession } from './webSession';

/** What still knows a member who has signed out. Only their own session can end it. */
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
 * Ends what a former member has left, such as the private messages that arrive as notifications. Fails
 * while something is left, as without a network: nobody else may be registered until then.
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
  // Only who is signed in needs the push service at a start.
  const { endPushes } = await import('@/device/push/push');
  const pages = Promise.allSettled(
    sites.map((site) => endWebSession(site, headers.Authorization ?? '')),
  );
  await Promise.all([endPushes(), deviceId && logoutDevice(deviceId, headers)]);
  // A site may be gone for good. The phone has forgotten its cookies anyway.
  await settleWithin(TIME_LIMIT_MS, pages);
}

async function logoutDevice(id: string, headers: RequestHeaders) {
  try {
    await fetchRequest(getLogoutDeviceUrl(id), { method: 'POST', headers, isSilent: true });
  } catch (error) {
    // The server no longer knows the device, or the session.
    if (error instanceof RefusedError) return;
    console.error(error);
    captureMessage('unable to logout device');
    throw error;
  }
}
