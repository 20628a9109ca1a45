import { isUrlFromKovaloCommunity } from '@/config/addresses/communityLinks';
import { useOpenUrl } from '@/data/links/useOpenUrl';
import { showAlert } from '@/device/alert/alert';
import type { WebViewNavigation } from '@/device/webView/types';
import { t } from '@/i18n/translate';

import { isOwnDocument } from './htmlSource';

/**
 * For a web view's `onShouldStartLoadWithRequest`: a link to a community opens in the app. The
 * document's place would show its web site, where nobody is signed in. What the member has not tapped
 * asks first: scripts of others could open a page in their name.
 */
export function useCommunityLinks() {
  const { openUrl } = useOpenUrl();
  return ({ url, navigationType }: Pick<WebViewNavigation, 'url' | 'navigationType'>) => {
    if (isOwnDocument(url)) return true;
    if (navigationType !== 'click') {
      showAlert(t('link.actions.open'), url, [
        { text: t('link.actions.cancel'), style: 'cancel' },
        { text: t('link.actions.open'), onPress: () => void openUrl(url) },
      ]);
      return false;
    }
    if (!isUrlFromKovaloCommunity(url)) return true;
    void openUrl(url);
    return false;
  };
}
