import { appConfig } from '@/config/appConfig';
import { buildSettings } from '@/device/buildSettings/buildSettings';

import { webScheme } from './webOrigin';

export const termsLink = `${webScheme}${buildSettings.loginHost}/terms`;
export const privacyLink = `${webScheme}${buildSettings.loginHost}/privacy`;

/** A community with an app of its own shows its own pages. */
export function getLegalLinks() {
  const { communityRequestHostDomain: host } = appConfig;
  if (!host) return { termsLink, privacyLink };
  return { termsLink: `${webScheme}${host}/terms`, privacyLink: `${webScheme}${host}/privacy` };
}
