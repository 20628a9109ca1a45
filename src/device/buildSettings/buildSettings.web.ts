import { defaultBuildSettings } from './defaults';
import type { BuildSettings } from './types';

declare global {
  interface Window {
    kovaloBuildSettings?: Partial<BuildSettings>;
  }
}

// During development another server than the platform serves the page, so the bundle brings them.
const developmentSettings = process.env.EXPO_PUBLIC_BUILD_SETTINGS;

export const buildSettings: BuildSettings = {
  ...defaultBuildSettings,
  platformOrigin: window.location.origin,
  webDomain: window.location.host,
  ...(developmentSettings ? JSON.parse(developmentSettings) : window.kovaloBuildSettings),
};
