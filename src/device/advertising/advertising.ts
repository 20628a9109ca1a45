import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';

import { buildSettings } from '../buildSettings/buildSettings';
import type { Advertising } from './types';

export const requestTrackingPermission: Advertising['requestTrackingPermission'] = async () =>
  (await requestTrackingPermissionsAsync()).granted;

export const switchAdvertising: Advertising['switchAdvertising'] = async ({ isOn, mayTrack }) => {
  if (!buildSettings.metaAppId || !buildSettings.metaClientToken) return;
  const { Settings } = await import('react-native-fbsdk-next');
  if (isOn) Settings.initializeSDK();
  // The SDK stores both settings, because its next start comes before the app can set them.
  Settings.setAutoLogAppEventsEnabled(isOn);
  Settings.setAdvertiserIDCollectionEnabled(isOn && mayTrack);
};
