import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import type { Target } from '@/routes/routes';

import { useOpenTarget } from '../pendingTarget';
import { useLinkedCommunity } from './useLinkedCommunity';

/**
 * Makes the community of the link the current one, once: whoever leaves it later by hand is not
 * thrown back. The switch may build the stack anew, so the screen asks to be opened again.
 */
export function useCommunityLinking(communitySlug: string) {
  const { linkedCommunity, communityId, isOtherCommunity } = useLinkedCommunity(communitySlug);
  const openTarget = useOpenTarget();
  const { name, params } = useRoute();
  const [hasEntered, setHasEntered] = useState(false);

  if (!hasEntered && linkedCommunity && !isOtherCommunity) setHasEntered(true);
  const isEntering = !hasEntered && linkedCommunity !== undefined;

  const enter = useEffectEvent(() => {
    if (isEntering) openTarget({ screen: name, params } as Target, linkedCommunity);
  });
  useEffect(() => enter(), [linkedCommunity?.id]);

  return { communityId, isEntering, isCommunitySet: hasEntered };
}
