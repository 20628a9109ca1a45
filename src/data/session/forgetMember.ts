import { clearStorageForGood } from '@/api/storage';
import { setAppBadge } from '@/device/badge/badge';
import { emptyCache } from '@/device/cache/cache';
import { forgetPushes } from '@/device/push/push';
import { reloadApp } from '@/device/updates/updates';
import { clearCookies } from '@/device/webView/clearCookies';
import { settleWithin } from '@/utils/settleWithin';

import { leaveTraces, noteTraces, readTraces, type Traces } from './formerMember';

/** The longest that this waits for the servers, and for the system. */
const TIME_LIMIT_MS = 3000;

const NO_TRACES: Traces = { headers: {}, deviceId: null, sites: [] };

/**
 * Deletes all that the device stores of the member, but for the values under `keptKeys`, and
 * restarts the app. Sessions that can't be ended now, as without a network, are noted and ended
 * later.
 */
export async function forgetMember(keptKeys: readonly string[] = [], traces = NO_TRACES) {
  await settleWithin(TIME_LIMIT_MS, leaveTraces(traces));
  await settleWithin(
    TIME_LIMIT_MS,
    Promise.allSettled([clearCookies(), emptyCache(), forgetPushes(), setAppBadge(0)]),
  );
  const left = await readTraces().catch(() => null);
  await clearStorageForGood(keptKeys);
  // In a browser the line above has deleted the secure store, too.
  if (left) await noteTraces(left);
  await reloadApp();
}
