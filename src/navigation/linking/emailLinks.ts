import { fetchRequest } from '@/api/fetchRequest';
import { getDeepLinkUrlResolutionsUrl } from '@/api/urls/session';
import { captureException } from '@/config/crashReporting/crashReporting';
import { hasAvailablePath } from '@/data/links/availablePaths';
import { getCommunitySlugFromLink } from '@/data/links/linkedCommunity';
import { openOutside } from '@/data/links/openOutside';
import { parseUrl } from '@/data/links/parseUrl';
import { settleWithin } from '@/utils/settleWithin';

import { addLinkBreadcrumb } from './breadcrumb';
import { handleAppUrl } from './handleAppUrl';
import { isAppLink } from './prefixes';

/** E-mails lead their links over a host that counts the clicks. */
export function isEmailTrackingUrl(url: string) {
  const { protocol, hostname = '' } = parseUrl(url) ?? {};
  return protocol === 'https:' && /^(url|email|notification)/i.test(hostname);
}

/**
 * Time-out for the address behind a link: the app's start waits for it, and the browser can follow
 * the link as well.
 */
const TIME_LIMIT_MS = 4000;

/** The address behind a tracking address; undefined when the server can't tell. */
export async function fetchDeepLinkUrlResolutions({ url }: { url: string }) {
  let target: string | undefined;
  const request = fetchRequest<{ url?: string }>(
    getDeepLinkUrlResolutionsUrl({ url }),
    undefined,
    true,
  );
  const readTarget = request.then((answer) => {
    target = answer.url;
    if (!target) captureException(new Error('A tracking link has no target'));
  }, captureException);
  await settleWithin(TIME_LIMIT_MS, readTarget);
  return target;
}

/** The in-app address behind a tracking link; any other target opens in the browser. */
export async function handleEmailKovaloUrl({ url }: { url: string }) {
  const target = await fetchDeepLinkUrlResolutions({ url });
  addLinkBreadcrumb(
    `[EMAIL] Processing email tracking URL | Original: ${url} | Resolved: ${target ?? 'failed'}`,
  );
  if (target && target !== url && hasAvailablePath(target) && isAppLink(target)) {
    const link = handleAppUrl({ url: target, communitySlug: getCommunitySlugFromLink(target) });
    if (link) return link;
  }
  await openOutside(target || url);
  return undefined;
}
