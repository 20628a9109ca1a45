/*
 * Describes the running code from expo-updates and wraps the library's check, fetch and reload
 * calls in the app's own types. The description is read once, when the module loads, while the
 * hook follows the library's state.
 */
import { reloadAppAsync } from 'expo';
import * as ExpoUpdates from 'expo-updates';

import type { RunningUpdate, Updates } from './types';

/**
 * Every level is optional, so a manifest without these fields gives undefined instead of throwing.
 */
const manifest = ExpoUpdates.manifest as {
  metadata?: { updateGroup?: unknown };
  extra?: { expoClient?: { owner?: string; slug?: string } };
};
const group = manifest.metadata?.updateGroup;

export const runningUpdate: RunningUpdate = {
  channel: ExpoUpdates.channel,
  runtimeVersion: ExpoUpdates.runtimeVersion,
  updateId: ExpoUpdates.updateId,
  createdAt: ExpoUpdates.createdAt,
  isEmbedded: ExpoUpdates.isEmbeddedLaunch,
  group: typeof group === 'string' ? group : undefined,
  owner: manifest.extra?.expoClient?.owner,
  slug: manifest.extra?.expoClient?.slug,
};

export const useUpdateState: Updates['useUpdateState'] = () => {
  const { isUpdateAvailable, lastCheckForUpdateTimeSinceRestart } = ExpoUpdates.useUpdates();
  return { isUpdateAvailable, lastCheckForUpdateTimeSinceRestart };
};

export const checkForUpdate: Updates['checkForUpdate'] = async () =>
  (await ExpoUpdates.checkForUpdateAsync()).isAvailable;

export const fetchUpdate: Updates['fetchUpdate'] = async () => {
  await ExpoUpdates.fetchUpdateAsync();
};

export const reloadApp: Updates['reloadApp'] = async () => {
  try {
    await ExpoUpdates.reloadAsync();
  } catch {
    // Any failure of reloadAsync, which rejects in development for one, falls back to Expo's plain
    // reload.
    await reloadAppAsync();
  }
};
