import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Spinner } from '@/components/buttons/Spinner';
import { Container } from '@/components/containers/Container';
import { Display } from '@/components/typography/Display';
import { showAttendance } from '@/data/events/ticket';
import { useCommunityId } from '@/data/session/useCommunityId';
import { useCurrentSpaceContext } from '@/data/spaces/CurrentSpaceContext';
import { refreshHome } from '@/data/spaces/refreshHome';
import { refreshSpace } from '@/data/spaces/refreshSpace';
import { t } from '@/i18n/translate';
import { navigateTo } from '@/routes/navigateTo';
import { navigationRef } from '@/routes/navigationRef';
import type { ScreenProps } from '@/routes/routes';
import { whenInFront } from '@/routes/whenInFront';

import { PlainPage } from './PlainPage';
import { callSite } from './siteScript';
import { useCheckoutUrl } from './useCheckoutUrl';
import { usePurchase } from './usePurchase';

/** How long the thank-you page stays before the screen closes. */
const CONFIRMATION_MS = 3000;

/** The checkout page of a community, for a locked space or for the ticket of an event. */
export function PaywallScreen({ navigation, route }: ScreenProps<'PaywallScreen'>) {
  const event = route.params.post?.id ? route.params.post : undefined;
  const communityId = useCommunityId(route.params.communityId);
  const { currentSpace } = useCurrentSpaceContext();
  // A link leads here from anywhere, also from no space at all.
  const [space] = useState(event ? null : currentSpace);
  const page = useCheckoutUrl(route.params);

  const [isPaid, setIsPaid] = useState(false);
  const [isConfirmed, setIsConfirmed] = useState(false);
  const purchase = usePurchase({ communityId, event, space });
  const isBought = purchase.isBought || isPaid;
  useEffect(() => {
    if (!isConfirmed) return;
    const timer = setTimeout(() => setIsPaid(true), CONFIRMATION_MS);
    return () => clearTimeout(timer);
  }, [isConfirmed]);

  const showPurchase = useEffectEvent(async () => {
    if (event) showAttendance({ communityId, eventId: event.id }, 'yes');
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

  if (!page) return null;
  // A second payment must not be possible while the first one is taken in.
  if (isBought) {
    return (
      <Container>
        <Spinner size="large" />
      </Container>
    );
  }

  const receive = (type: string) => {
    if (type === 'CONFIRMATION_SUCCESS' || (type === 'PAYMENT_SUCCESS' && !event)) setIsPaid(true);
  };
  const followPage = (pageUrl: string) => {
    if (!event && pageUrl.includes('paywalls/checkout/confirmations')) setIsConfirmed(true);
  };
  return (
    <>
      {purchase.isOpenedAgain && (
        <Display style={styles.notice}>{t('lockscreen.paywalls.paidJustNow')}</Display>
      )}
      <PlainPage url={page} calls={calls} onMessage={receive} onPageChange={followPage} />
    </>
  );
}

const styles = StyleSheet.create({ notice: { padding: 16, textAlign: 'center' } });

const calls =
  callSite('raiseFlags', 'isComingFromMobileApp') +
  callSite('tellOf', 'onEventPurchaseEnded', { type: 'CONFIRMATION_SUCCESS' }) +
  callSite('tellOf', 'paymentSuccessful', { type: 'PAYMENT_SUCCESS' }) +
  callSite('hide', 'back-link-container', 'login-link-container');
