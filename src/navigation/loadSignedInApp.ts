/** Loaded lazily, so that the sign-in screen doesn't wait for it. */
export const loadSignedInApp = () => import('./SignedInApp');
