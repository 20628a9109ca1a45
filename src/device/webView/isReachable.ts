/**
 * Whether a page that has just loaded in a frame really came from its address: the browser's error page
 * loads like any other, and can't be inspected.
 */
export const isReachable = (address: string) =>
  fetch(address, { method: 'HEAD', mode: 'no-cors', credentials: 'omit' }).then(
    () => true,
    () => false,
  );
