import { useEffect, useEffectEvent, useRef, useState } from 'react';

import apiClient from '@/api/query/apiClient';
import { useCurrentSpaceContext } from '@/data/spaces/CurrentSpaceContext';
import { isLockedForViewer } from '@/data/spaces/lock';
import { useGetSpaceApi } from '@/data/spaces/queries';
import { navigateTo } from '@/routes/navigateTo';
import type { ScreenProps } from '@/routes/routes';
import { hideOnLoad, postToApp } from '@/screens/shared/webPage/pageScripts';

import { PlainPage } from './PlainPage';
import { useCheckoutUrl } from './useCheckoutUrl';
import { useRefreshCurrentSpace } from './useRefreshCurrentSpace';

/** How long the thank-you page stays before the screen closes. */
const CONFIRMATION_MS = 3000;

/** The checkout page of a community, for a locked space or for the ticket of an event. */
export function PaywallScreen({ navigation, route }: ScreenProps<'PaywallScreen'>) {
  const { post } = route.params;
  const boughtPost = post && Object.keys(post).length > 0 ? post : undefined;
  const page = useCheckoutUrl(route.params);

  const refreshCurrentSpace = useRefreshCurrentSpace();
  const isFinishing = useRef(false);
  const [isConfirmed, setIsConfirmed] = useState(false);

  const hasOpened = useHasOpened();
  const isPaid = isConfirmed || (hasOpened && !boughtPost);

  const finish = async () => {
    if (!refreshCurrentSpace || isFinishing.current) return;
    isFinishing.current = true;
    const { communityId, spaceId } = await refreshCurrentSpace();
    if (boughtPost) {
      await apiClient.refetchQueries(['get-post', communityId, boughtPost.id, spaceId]);
    }
    // By now the member may have left.
    if (!navigation.isFocused()) return;
    if (!boughtPost) return navigateTo(navigation, { screen: 'Root' });
    navigation.pop();
    navigation.navigate('PostDetailsScreen', {
      postId: boughtPost.id,
      spaceId: boughtPost.space?.id,
      communityId: String(communityId),
    });
  };

  const finishConfirmed = useEffectEvent(finish);
  useEffect(() => {
    if (!isPaid) return;
    const timer = setTimeout(() => void finishConfirmed(), CONFIRMATION_MS);
    return () => clearTimeout(timer);
  }, [isPaid]);

  if (!page) return null;

  const receive = (type: string) => {
    if (type === 'CONFIRMATION_SUCCESS' || (type === 'PAYMENT_SUCCESS' && !boughtPost)) {
      void finish();
    }
  };

  const followPage = (pageUrl: string) => {
    const isConfirmation = pageUrl.includes('paywalls/checkout/confirmations');
    if (isConfirmation && !boughtPost) setIsConfirmed(true);
  };

  return <PlainPage url={page} script={pageScript} onMessage={receive} onPageChange={followPage} />;
}

/**
 * Whether the space that was locked when the screen opened lets the member in by now. Banks confirm
 * some payments on pages of their own, which open in the browser and end there: no page tells the app.
 */
function useHasOpened() {
  const { currentSpace } = useCurrentSpaceContext();
  const [locked] = useState(currentSpace && isLockedForViewer(currentSpace) ? currentSpace : null);
  const { space } = useGetSpaceApi(locked?.id, { refetchOnWindowFocus: true });
  return Boolean(locked && space && !isLockedForViewer(space));
}

const pageScript = `
  if (window.webview) {
    webview.isComingFromMobileApp = true;
    webview.onEventPurchaseEnded = function () { ${postToApp('{ type: "CONFIRMATION_SUCCESS" }')} };
    webview.paymentSuccessful = function () { ${postToApp('{ type: "PAYMENT_SUCCESS" }')} };
  }
  ${hideOnLoad('back-link-container', 'login-link-container')}`;
