import Constants from 'expo-constants';
import * as Device from 'expo-device';

import { applicationInfo } from '@/device/applicationInfo/applicationInfo';
import { buildSettings } from '@/device/buildSettings/buildSettings';
import { runningUpdate } from '@/device/updates/updates';

export function getRelease() {
  const { applicationId, versionName, versionCode } = applicationInfo;
  const build = versionCode ? `+${versionCode}` : '';
  return {
    release: applicationId && versionName ? `${applicationId}@${versionName}${build}` : undefined,
    dist: versionCode || undefined,
  };
}

export const getExtras = () => ({
  deviceName: Device.deviceName,
  deviceType: Device.deviceType,
  brand: Device.brand,
  model: Device.modelName,
  osName: Device.osName,
  osVersion: Device.osVersion,
  deviceYearClass: Device.deviceYearClass,
  linkingUri: Constants.linkingUri,
});

export const getTags = () => ({
  updateChannel: runningUpdate.channel,
  appVersion: runningUpdate.runtimeVersion,
  appPublishedTime: runningUpdate.createdAt?.toLocaleDateString() ?? 'N/A',
  sdkVersion: Constants.expoConfig?.sdkVersion,
  deviceId: Constants.sessionId,
  appOwnership: Constants.appOwnership ?? 'N/A',
  hostSdkVersion: Constants.expoVersion,
  updateId: runningUpdate.updateId,
  isEmbeddedUpdate: runningUpdate.isEmbedded,
  updateGroup: runningUpdate.group,
  updateConsoleUrl: getUpdateConsoleUrl(),
});

function getUpdateConsoleUrl() {
  const { group, owner = '[account]', slug = '[project]', isEmbedded } = runningUpdate;
  if (group) {
    return `${buildSettings.updateConsoleUrl}/accounts/${owner}/projects/${slug}/updates/${group}`;
  }
  return isEmbedded ? 'not applicable for embedded updates' : undefined;
}
