import { appConfig } from '@/app/appConfig';
import { buildSettings } from '@/device/buildSettings/buildSettings';

export const termsLink = `https://${buildSettings.loginHost}/terms`;
export const privacyLink = `https://${buildSettings.loginHost}/privacy`;

/** A community with an app of its own shows its own pages. */
export function getLegalLinks() {
  const { communityRequestHostDomain: host } = appConfig;
  if (!host) return { termsLink, privacyLink };
  return { termsLink: `https://${host}/terms`, privacyLink: `https://${host}/privacy` };
}
