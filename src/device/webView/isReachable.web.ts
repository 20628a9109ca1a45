import type { IsReachable } from './types';

/** A frame loads the browser's error page like any other, and can't be inspected. */
export const isReachable: IsReachable = (address) =>
  fetch(address, { method: 'HEAD', mode: 'no-cors', credentials: 'omit' }).then(
    () => true,
    () => false,
  );
