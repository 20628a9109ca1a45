import type { ClearCookies } from './types';

/** Scripts can't reach a browser's session cookies; ending the sessions removes them. */
export const clearCookies: ClearCookies = async () => {};
