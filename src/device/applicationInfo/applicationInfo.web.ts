import Constants from 'expo-constants';

import { buildSettings } from '@/device/buildSettings/buildSettings';

import type { ApplicationInfo } from './types';

export const applicationInfo: ApplicationInfo = {
  applicationId: buildSettings.applicationId.toLowerCase(),
  // Found out when a report asks for it, since that takes time.
  get versionName() {
    return Constants.expoConfig?.version ?? null;
  },
  versionCode: null,
};
