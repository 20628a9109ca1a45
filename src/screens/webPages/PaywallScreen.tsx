import { randomUUID } from 'expo-crypto';
import { useEffect, useEffectEvent, useState } from 'react';

import { Spinner } from '@/components/buttons/Spinner';
import { Container } from '@/components/containers/Container';
import { removeDomainFromUrl } from '@/config/addresses/urlParts';
import { showTicketBought } from '@/data/events/ticket';
import { notePayment, useIsPaidElsewhere } from '@/data/purchases/sentPayments';
import { useCommunityId } from '@/data/session/useCommunityId';
import { useUserSession } from '@/data/session/UserSessionContext';
import { useCurrentSpaceContext } from '@/data/spaces/CurrentSpaceContext';
import { isLockedForViewer } from '@/data/spaces/lock';
import { refreshHome } from '@/data/spaces/refreshHome';
import { refreshSpace } from '@/data/spaces/refreshSpace';
import { navigateTo } from '@/routes/navigateTo';
import { navigationRef } from '@/routes/navigationRef';
import type { ScreenProps } from '@/routes/routes';
import { whenInFront } from '@/routes/whenInFront';
import { hideOnLoad, postToApp } from '@/screens/shared/webPage/pageScripts';

import { PaidAlready } from './PaidAlready';
import { PlainPage } from './PlainPage';
import { useCheckoutUrl } from './useCheckoutUrl';
import { usePurchase } from './usePurchase';

/** How long the thank-you page stays before the screen closes. */
const CONFIRMATION_MS = 3000;

/**
 * The checkout page of a community, for a locked space or for the ticket of an event. It shows without a
 * question unless another page has reported the latest payment for the same.
 */
export function PaywallScreen({ navigation, route }: ScreenProps<'PaywallScreen'>) {
  const event = route.params.post?.id ? route.params.post : undefined;
  const communityId = useCommunityId(route.params.communityId);
  const { currentSpace } = useCurrentSpaceContext();
  // A link leads here from anywhere, also from no space at all.
  const [space] = useState(event ? null : currentSpace);
  const page = useCheckoutUrl(route.params);

  // The path alone: the same checkout has several hosts, and links to it are read in any community. The
  // device stores this, so it has nothing of what follows the path: there is the token.
  const sale = [removeDomainFromUrl(page ?? '').replace(/\/*([?#].*)?$/, '')];
  if (event) sale.push(`event ${event.id}`);
  // A link that is read in an open space sells something else.
  if (space && isLockedForViewer(space)) sale.push(`space ${space.id}`);
  const [id] = useState(randomUUID);
  const checkout = { id, buyerId: useUserSession().meData?.id, sale };
  const isPaidElsewhere = useIsPaidElsewhere(checkout);

  const [isPaid, setIsPaid] = useState(false);
  const [isConfirmed, setIsConfirmed] = useState(false);
  const isBought = usePurchase({ communityId, event, space }) || isPaid;
  useEffect(() => {
    if (!isConfirmed) return;
    const timer = setTimeout(() => setIsPaid(true), CONFIRMATION_MS);
    return () => clearTimeout(timer);
  }, [isConfirmed]);

  const showPurchase = useEffectEvent(async () => {
    if (event) showTicketBought({ communityId, eventId: event.id });
    else if (space) await refreshSpace(communityId, space.id);
    else refreshHome(communityId);

    // A member who has left this screen is led on when they come back.
    whenInFront(navigation, () => {
      if (!event) return navigateTo(navigation, { screen: 'Root' });
      navigation.pop();
      // The screen of a link shows the event itself; nothing else there sells a ticket.
      if (navigationRef.getCurrentRoute()?.name === 'PostLinking') return;
      const ids = { postId: event.id, spaceId: event.space?.id, communityId: String(communityId) };
      // Through the container: the event may be open already in the tab below.
      navigateTo(navigationRef, { screen: 'PostDetailsScreen', params: ids });
    });
  });
  useEffect(() => {
    if (isBought) void showPurchase();
  }, [isBought]);

  if (!page || isPaidElsewhere === undefined) return null;
  // A second payment must not be possible while the first one is taken in.
  if (isBought) {
    return (
      <Container>
        <Spinner size="large" />
      </Container>
    );
  }

  // It closes by itself when the platform says that the payment has come in.
  if (isPaidElsewhere) return <PaidAlready onPayAgain={() => notePayment(checkout)} />;

  const receive = (type: string) => {
    if (type !== 'CONFIRMATION_SUCCESS' && type !== 'PAYMENT_SUCCESS') return;
    notePayment(checkout);
    if (type === 'CONFIRMATION_SUCCESS' || !event) setIsPaid(true);
  };
  const followPage = (pageUrl: string) => {
    if (!pageUrl.includes('paywalls/checkout/confirmations')) return;
    notePayment(checkout);
    if (!event) setIsConfirmed(true);
  };
  return <PlainPage url={page} script={pageScript} onMessage={receive} onPageChange={followPage} />;
}

const pageScript = `
  if (window.webview) {
    webview.isComingFromMobileApp = true;
    webview.onEventPurchaseEnded = function () { ${postToApp('{ type: "CONFIRMATION_SUCCESS" }')} };
    webview.paymentSuccessful = function () { ${postToApp('{ type: "PAYMENT_SUCCESS" }')} };
  }
  ${hideOnLoad('back-link-container', 'login-link-container')}`;
