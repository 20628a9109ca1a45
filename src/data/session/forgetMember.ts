import { clearStorageForGood } from '@/api/storage';
import { setAppBadge } from '@/device/badge/badge';
import { forgetPushes } from '@/device/push/push';
import { reloadApp } from '@/device/updates/updates';
import { clearCookies } from '@/device/webView/clearCookies';
import { settleWithin } from '@/utils/settleWithin';

/** The longest that this waits for the system. */
const TIME_LIMIT_MS = 3000;

/** Takes all that the device knows of the member, but for the values under `keptKeys`, and starts the app anew. */
export async function forgetMember(keptKeys?: readonly string[]) {
  await settleWithin(
    TIME_LIMIT_MS,
    Promise.allSettled([clearCookies(), forgetPushes(), setAppBadge(0)]),
  );
  await clearStorageForGood(keptKeys);
  await reloadApp();
}
