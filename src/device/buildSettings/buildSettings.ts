import Constants from 'expo-constants';

import { defaultBuildSettings } from './defaults';
import type { BuildSettings } from './types';

export const buildSettings: BuildSettings = {
  ...defaultBuildSettings,
  ...(Constants.expoConfig?.extra?.buildSettings as Partial<BuildSettings> | undefined),
};
