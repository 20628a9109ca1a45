/*
 * Chooses where errors, messages and tags go, and tells the chosen reporter about the release and
 * the device. With an empty reporting address they go to the console reporter, otherwise to the
 * crash reporter. The choice is made once, when the module loads, so callers use the exported
 * functions without knowing which reporter is behind them.
 */
import Constants from 'expo-constants';
import * as Device from 'expo-device';

import { applicationInfo } from '@/device/applicationInfo/applicationInfo';
import { buildSettings } from '@/device/buildSettings/buildSettings';
import { crashReporter } from '@/device/crashReporter/crashReporter';
import { runningUpdate } from '@/device/updates/updates';

import { appConfig } from './appConfig';
import { consoleReporter } from './consoleReporter';
import { scrubReport } from './scrubReport';

const isReporting = appConfig.sentryDSNUrl !== '';
const reporter = isReporting ? crashReporter : consoleReporter;

/**
 * Taken off the reporter as bare functions and called without it, so neither reporter may rely on
 * `this` in them.
 */
export const {
  captureException,
  captureMessage,
  addBreadcrumb,
  setTag,
  setExtra,
  setUser,
  withScope,
  registerNavigationContainer,
  wrapRoot,
} = reporter;

export const clearUser = () => setUser(null);

let isInitialized = false;

/** Starts crash reporting, once per run. Nothing leaves the device before `scrubReport` has seen it. */
export function initializeSentry() {
  if (isInitialized) return;
  reporter.init({
    dsn: appConfig.sentryDSNUrl,
    ...getRelease(),
    tracesSampleRate: 1,
    profilesSampleRate: 1,
    enableUserInteractionTracing: true,
    attachScreenshot: false,
    beforeSend: scrubReport,
    beforeSendTransaction: scrubReport,
    beforeBreadcrumb: scrubReport,
  });
  // Set only after `init` has returned, so a start that threw can be tried again.
  isInitialized = true;
  // Nobody reads these on the console, and finding them out takes time at every start.
  if (isReporting) describeDevice();
}

/**
 * Extras are handed over even when null, while tags without a value are skipped. False is a value:
 * `isEmbeddedUpdate` is set either way.
 */
function describeDevice() {
  for (const [key, value] of Object.entries(getExtras())) setExtra(key, value);
  for (const [key, value] of Object.entries(getTags())) {
    if (value !== null && value !== undefined) setTag(key, value);
  }
}

function getRelease() {
  const { applicationId, versionName, versionCode } = applicationInfo;
  const build = versionCode ? `+${versionCode}` : '';
  return {
    release: applicationId && versionName ? `${applicationId}@${versionName}${build}` : undefined,
    dist: versionCode || undefined,
  };
}

const getExtras = () => ({
  deviceName: Device.deviceName,
  deviceType: Device.deviceType,
  brand: Device.brand,
  model: Device.modelName,
  osName: Device.osName,
  osVersion: Device.osVersion,
  deviceYearClass: Device.deviceYearClass,
  linkingUri: Constants.linkingUri,
});

/**
 * The published date is written in the device's locale, so one update can carry different texts on
 * different phones.
 */
const getTags = () => ({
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
  // A group wins over the embedded flag. With neither, the result is undefined and
  // `describeDevice` leaves the tag out.
  if (group) {
    return `${buildSettings.updateConsoleUrl}/accounts/${owner}/projects/${slug}/updates/${group}`;
  }
  return isEmbedded ? 'not applicable for embedded updates' : undefined;
}
