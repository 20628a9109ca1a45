import type { Advertising } from './types';

export const requestTrackingPermission: Advertising['requestTrackingPermission'] = async () =>
  false;

export const switchAdvertising: Advertising['switchAdvertising'] = async () => {};
