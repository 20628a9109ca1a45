import { defaultBuildSettings } from './defaults';
import type { BuildSettings } from './types';

declare global {
  interface Window {
    kovaloBuildSettings?: Partial<BuildSettings>;
  }
}

// During development another server than the platform serves the app.
const platform = new URL(process.env.EXPO_PUBLIC_PLATFORM_ORIGIN ?? window.location.origin);

export const buildSettings: BuildSettings = {
  ...defaultBuildSettings,
  platformOrigin: platform.origin,
  webDomain: platform.host,
  ...window.kovaloBuildSettings,
};
