import type { IsReachable } from './types';

/** A frame loads the browser's own error page like any other, and nobody can look into it. */
export const isReachable: IsReachable = (address) =>
  fetch(address, { method: 'HEAD', mode: 'no-cors', credentials: 'omit' }).then(
    () => true,
    () => false,
  );
