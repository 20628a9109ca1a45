import type { RefObject } from 'react';

import { getWebHost, isHostWithin } from '@/config/addresses/webHost';
import { useOpenUrl } from '@/data/links/useOpenUrl';
import type { WebViewHandle, WebViewNavigation } from '@/device/webView/types';
import { YOUTUBE_DOMAIN } from '@/richText/document/videoSites';

/**
 * For a web view's `onNavigationStateChange`. A link inside the player would show the whole site in
 * the player's small window, so it opens outside.
 */
export function usePlayerLinks(webView: RefObject<WebViewHandle | null>) {
  const { openUrl } = useOpenUrl();
  return ({ url, loading, canGoBack }: WebViewNavigation) => {
    if (loading || !canGoBack || !isHostWithin(getWebHost(url), YOUTUBE_DOMAIN)) return;
    webView.current?.stopLoading?.();
    void openUrl(url);
    webView.current?.goBack?.();
  };
}
