/** Nobody waits for the signed-in app in order to sign in: it is loaded when it is needed. */
export const loadSignedInApp = () => import('./SignedInApp');
