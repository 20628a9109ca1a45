import { getWebHost } from '@/config/addresses/webHost';
import { openOutside } from '@/data/links/openOutside';
import { openTarget } from '@/data/links/openTarget';
import { useCommunitiesContext } from '@/data/session/CommunitiesContext';
import { isTrustedUrl } from '@/data/session/trustedHosts';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';

/** Pages that are part of the one before: a frame inside it, a document that it has made. */
const INNER_PAGE = /^(about|blob|data|javascript):/i;

type IsOwnPage = (pageUrl: string) => boolean;

/**
 * Keeps a web view to the platform and the member's communities. Android lends the app's microphone
 * and camera to whatever page stands in one, so every other page opens in the system's browser.
 */
export function useOwnPages(isAlsoOwn: IsOwnPage = () => false) {
  const { communities } = useCommunitiesContext();
  const isOwnPage: IsOwnPage = (pageUrl) =>
    isTrustedUrl(pageUrl, communities) || isAlsoOwn(pageUrl);
  return { isOwnPage, staysInside: useStaysInside(isOwnPage) };
}

/** For the web view's `onShouldStartLoadWithRequest`: where a page leads. */
export function useStaysInside(isOwnPage: IsOwnPage) {
  return ({ url }: { url: string }) => {
    if (isOwnPage(url) || INNER_PAGE.test(url)) return true;
    if (getWebHost(url)) void showOutside(url);
    // A frame leads on without a tap, and a link of the app may accept an invitation.
    else if (/^(?:mailto|tel):/i.test(url)) void openTarget(url);
    else showToast(t('errors.unableToOpenURL'));
    return false;
  };
}

/**
 * Always opens the browser: the system could hand a page of the platform's domain straight back to
 * the app.
 */
export const showOutside = (url: string) =>
  openOutside(url).catch(() => showToast(t('errors.unableToOpenURL')));
