import { getWebHost } from '@/config/addresses/webHost';
import { webScheme } from '@/config/addresses/webOrigin';
import { appConfig } from '@/config/appConfig';

/**
 * Address of a page of a community's web site; `host` is a community's `host` or `root_url`.
 * Undefined while no community is known.
 */
export function getCommunityPageUrl(host: string | null | undefined, path: string) {
  const site = getWebHost(host ?? '');
  return site ? `${webScheme}${site}/${path}` : undefined;
}

/** A branded build has one community, whose host it knows by itself. */
export const getOwnPageUrl = (host: string | null | undefined, path: string) =>
  getCommunityPageUrl(appConfig.communityRequestHostDomain || host, path);
