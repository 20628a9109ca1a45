declare global {
  /** In a browser, loads the scripts of the signed-in app (`scripts/lib/finishPage.mjs`). */
  var loadSignedInApp: (() => Promise<unknown>) | undefined;
}

/** Loaded lazily, so that the sign-in screen doesn't wait for it. */
export async function loadSignedInApp() {
  await globalThis.loadSignedInApp?.();
  return import('./SignedInApp');
}
