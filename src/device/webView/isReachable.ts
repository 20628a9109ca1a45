import type { IsReachable } from './types';

/** A phone's web view tells by itself that a page did not load. */
export const isReachable: IsReachable = async () => true;
