import { useState } from 'react';

import { useCommunityId } from '@/data/session/useCommunityId';
import { useCurrentSpaceContext } from '@/data/spaces/CurrentSpaceContext';
import { refreshSpace } from '@/data/spaces/refreshSpace';
import { navigateTo } from '@/routes/navigateTo';
import type { ScreenProps } from '@/routes/routes';
import { postToApp } from '@/screens/shared/webPage/pageScripts';

import { PlainPage } from './PlainPage';

/** The outside page behind a space's call-to-action button. */
export function CTAWebviewScreen({ navigation, route }: ScreenProps<'CTAWebviewScreen'>) {
  const { url } = route.params;
  const communityId = useCommunityId();
  const { currentSpace } = useCurrentSpaceContext();
  // A notification may lead to another space and back.
  const [space] = useState(currentSpace);

  const navigateAndRefresh = async () => {
    if (!space) return;
    await refreshSpace(communityId, space.id);
    if (navigation.isFocused()) navigateTo(navigation, { screen: 'Root' });
  };

  const receive = (type: string) => {
    if (type === 'CTA_SUCCESS') void navigateAndRefresh();
  };

  return <PlainPage url={url} script={pageScript} onMessage={receive} />;
}

const pageScript = `
  if (window.webview) {
    webview.isComingFromMobileAppAuthenticated = true;
    webview.ctaSuccessful = function () { ${postToApp('{ type: "CTA_SUCCESS" }')} };
  }`;
