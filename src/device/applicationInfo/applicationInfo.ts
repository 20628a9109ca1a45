import * as Application from 'expo-application';

import { buildSettings } from '@/device/buildSettings/buildSettings';

import type { ApplicationInfo } from './types';

export const applicationInfo: ApplicationInfo = {
  applicationId: (Application.applicationId ?? buildSettings.applicationId).toLowerCase(),
  versionName: Application.nativeApplicationVersion,
  versionCode: Application.nativeBuildVersion,
};
