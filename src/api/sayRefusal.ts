import { showToast } from '@/device/toast/showToast';

import { UnavailableError } from './UnavailableError';

/** Says in the server's words why a change wasn't made. An outage was told by the request itself. */
export function sayRefusal(error: Error) {
  if (!(error instanceof UnavailableError)) showToast(error.message);
}
