import { captureException } from '@/app/crashReporting';
import { getLaunchLink, onIncomingLink } from '@/device/incomingLinks/incomingLinks';
import { getCommunitySlugFromLink } from '@/utils/links/linkedCommunity';

import type { RootRoutes, Target } from '../routes';
import { addLinkBreadcrumb } from './breadcrumb';
import { handleEmailKovaloUrl, isEmailTrackingUrl } from './emailLinks';
import { handleAppUrl } from './handleAppUrl';
import { hasAvailablePath } from './linkPaths';
import { getLinkTarget } from './linkTarget';
import { openOutside } from './openOutside';

/** The in-app address of an incoming one; an address that no screen shows opens in the browser. */
async function rewrite(url: string): Promise<string | undefined> {
  if (isEmailTrackingUrl(url)) return handleEmailKovaloUrl({ url });
  if (hasAvailablePath(url)) {
    return handleAppUrl({ url, communitySlug: getCommunitySlugFromLink(url) });
  }
  await openOutside(url);
  return undefined;
}

/** Where an address leads. A failure is reported, and the address ignored. */
async function resolve(url: string): Promise<Target<RootRoutes> | undefined> {
  try {
    const link = await rewrite(url);
    return link ? getLinkTarget(link) : undefined;
  } catch (error) {
    captureException(error);
    return undefined;
  }
}

/** Where the address leads that opened the app, if one did. */
export async function getLaunchTarget() {
  const url = await getLaunchLink().catch(captureException);
  if (!url) return undefined;
  addLinkBreadcrumb(`[INITIAL] App opened with URL | URL: ${url}`);
  return resolve(url);
}

/** Tells where each address leads that reaches the running app; gives the way to stop. */
export function onIncomingTarget(listener: (target: Target<RootRoutes>) => void) {
  return onIncomingLink(async (url) => {
    const target = await resolve(url);
    if (target) listener(target);
  });
}
