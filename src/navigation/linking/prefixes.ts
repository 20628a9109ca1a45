import { getWebHost, isHostWithin } from '@/config/addresses/webHost';
import { webScheme } from '@/config/addresses/webOrigin';
import { appConfig } from '@/config/appConfig';
import { buildSettings } from '@/device/buildSettings/buildSettings';

const baseDomain = appConfig.deeplinkBaseDomain || buildSettings.webDomain;

/** How the addresses begin that the app answers to; the asterisk stands for any community. */
export const prefixes = [`${appConfig.scheme || 'kovalo'}:`, `${webScheme}*.${baseDomain}`];

export const isAppLink = (url: string) =>
  prefixes.some((prefix) => {
    const [start = '', domain] = prefix.split('*.');
    // The domain has to be the host's end: "b.example.evil.org" only begins like it.
    return url.startsWith(start) && (!domain || isHostWithin(getWebHost(url), domain));
  });
