import Constants from 'expo-constants';

import { buildSettings } from '@/device/buildSettings/buildSettings';

import type { ApplicationInfo } from './types';

export const applicationInfo: ApplicationInfo = {
  applicationId: buildSettings.applicationId.toLowerCase(),
  versionName: Constants.expoConfig?.version ?? null,
  versionCode: null,
};
