import { isUrlFromKovaloCommunity } from '@/config/addresses/communityLinks';
import { useOpenUrl } from '@/data/links/useOpenUrl';

import { isOwnDocument } from './htmlSource';

/**
 * For a web view's `onShouldStartLoadWithRequest`: a link to a community opens in the app. The
 * document's place would show its web site, where nobody is signed in.
 */
export function useCommunityLinks() {
  const { openUrl } = useOpenUrl();
  return ({ url }: { url: string }) => {
    if (isOwnDocument(url) || !isUrlFromKovaloCommunity(url)) return true;
    void openUrl(url);
    return false;
  };
}
