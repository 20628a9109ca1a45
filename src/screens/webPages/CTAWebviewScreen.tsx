import { useState } from 'react';

import { useCommunityId } from '@/data/session/useCommunityId';
import { useCurrentSpaceContext } from '@/data/spaces/CurrentSpaceContext';
import { refreshSpace } from '@/data/spaces/refreshSpace';
import { navigateTo } from '@/routes/navigateTo';
import type { ScreenProps } from '@/routes/routes';

import { PlainPage } from './PlainPage';
import { callSite } from './siteScript';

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

  return <PlainPage url={url} calls={calls} onMessage={receive} />;
}

const calls =
  callSite('raiseFlags', 'isComingFromMobileAppAuthenticated') +
  callSite('tellOf', 'ctaSuccessful', { type: 'CTA_SUCCESS' });
