import { useRef } from 'react';

import { isUrlFromKovaloCommunity } from '@/config/addresses/communityLinks';
import { useOpenUrl } from '@/data/links/useOpenUrl';

import { isOwnDocument } from './htmlSource';

/** For a web view's `onNavigationStateChange`: a link to a community opens in the app, too. */
export function useCommunityLinks() {
  const { openUrl } = useOpenUrl();
  const lastUrl = useRef('');
  return ({ url }: { url: string }) => {
    // A page is told of when it starts and when it is there.
    if (url === lastUrl.current) return;
    lastUrl.current = url;
    if (!isOwnDocument(url) && isUrlFromKovaloCommunity(url)) void openUrl(url);
  };
}
