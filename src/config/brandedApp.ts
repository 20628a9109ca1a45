import { applicationInfo } from '@/device/applicationInfo/applicationInfo';
import { buildSettings } from '@/device/buildSettings/buildSettings';

/** Application ids that count as the platform's own app, which serves every community. */
export const notBrandedAppIdsSet = new Set(
  [
    buildSettings.platformApplicationId,
    buildSettings.betaApplicationId,
    buildSettings.developmentApplicationId,
    'mock',
  ].map((id) => id.toLowerCase()),
);

/** A branded build serves a single community. */
export const isBrandedApp = !notBrandedAppIdsSet.has(applicationInfo.applicationId);
