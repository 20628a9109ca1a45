import { defaultBuildSettings } from './defaults';
import type { BuildSettings } from './types';

declare global {
  interface Window {
    kovaloBuildSettings?: Partial<BuildSettings>;
  }
}

export const buildSettings: BuildSettings = {
  ...defaultBuildSettings,
  platformOrigin: window.location.origin,
  webDomain: window.location.host,
  ...window.kovaloBuildSettings,
};
