import { getStateFromPath } from '@react-navigation/native';

import { appConfig } from '@/app/appConfig';
import { buildSettings } from '@/device/buildSettings/buildSettings';
import { removeDomainFromUrl } from '@/utils/links/urlParts';
import { getWebHost, isHostWithin } from '@/utils/links/webHost';

import type { RootRoutes, Target } from '../routes';
import { linkPaths } from './linkPaths';

const ownScheme = `${appConfig.scheme || 'kovalo'}:`;
const baseDomain = appConfig.deeplinkBaseDomain || buildSettings.webDomain;

/** Whether the app answers to the address: its own scheme, or a host of a community. */
export const isAppLink = (url: string) =>
  url.startsWith(ownScheme) || isHostWithin(getWebHost(url), baseDomain);

/**
 * The screen that a rewritten address opens. Params come from the path alone: a link can stand
 * in any message, and a query could hand a screen an address or an id that it trusts.
 */
export function getLinkTarget(link: string): Target<RootRoutes> | undefined {
  if (!isAppLink(link)) return undefined;
  const address = link.startsWith(ownScheme)
    ? link.slice(ownScheme.length)
    : removeDomainFromUrl(link);
  const [, path = '', query = ''] = /^([^?#]*)\??([^#]*)/.exec(address) ?? [];

  const route = getStateFromPath(path, { screens: linkPaths })?.routes[0];
  if (!route) return undefined;
  if (route.name === 'InvitationLinking') {
    const token = new URLSearchParams(query).get('invitation_token') ?? undefined;
    return { screen: route.name, params: { invitation_token: token } };
  }
  if (route.name === 'NotFound') return { screen: route.name, params: { path } };
  return { screen: route.name, params: route.params } as Target<RootRoutes>;
}
