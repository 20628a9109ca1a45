/*
 * Derives the app's build settings from a world by laying the world's hosts, local keys and
 * support address over the defaults. A branded world adds the identity of one community on top.
 */
import { defaultBuildSettings } from '@/device/buildSettings/defaults';
import type { BuildSettings } from '@/device/buildSettings/types';

import type { World } from '../world/types';
import { LOGIN_LABEL } from './worlds';

export const ANALYTICS_KEY = 'local-analytics-key';
export const GIF_KEY = 'localgifs0localgifs0localgifs000';

/** The settings of the build that a world serves; all its hosts are the world's own. */
export function buildSettingsOf(world: World): BuildSettings {
  const settings: BuildSettings = {
    ...defaultBuildSettings,
    platformOrigin: world.origin,
    qaPlatformOrigin: world.origin,
    webDomain: world.host,
    loginHost: `${LOGIN_LABEL}.${world.host}`,
    gifServiceOrigin: world.origin,
    gifServiceApiKey: GIF_KEY,
    analyticsApiKey: ANALYTICS_KEY,
    supportEmail: 'support@kovalo.example',
  };
  // The first community with an app id lends its name, slug and host. If the world isn't branded
  // or has no such community, the general settings stand.
  const community = world.communities.find(({ appId }) => appId);
  if (!world.branded || !community?.appId) return settings;
  return {
    ...settings,
    applicationId: community.appId,
    appName: community.name,
    slug: community.slug,
    scheme: 'makersloft',
    communityRequestHostDomain: community.host,
    subdomain: community.slug,
    canRegister: true,
  };
}
