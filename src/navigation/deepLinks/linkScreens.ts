import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { useUserSession } from '@/data/session/UserSessionContext';
import { navigationRef } from '@/routes/navigationRef';
import type { AppNavigation, Target } from '@/routes/routes';

import { useOpenTarget } from '../pendingTarget';

/** The community that a link names. A link that names none of the member's leads into the chosen one. */
export function useLinkedCommunity(communitySlug: string) {
  const { communities, chosenCommunityId } = useUserSession();
  const linkedCommunity = communities.find(({ slug }) => slug === communitySlug);
  return {
    linkedCommunity,
    communityId: linkedCommunity?.id ?? chosenCommunityId ?? 0,
    isOtherCommunity: linkedCommunity?.id !== chosenCommunityId,
  };
}

/**
 * Makes the community of the link the chosen one, once: whoever leaves it later by hand is not
 * thrown back. The switch may build the stack anew, so the screen asks to be opened again.
 */
export function useCommunityLinking(communitySlug: string) {
  const { linkedCommunity, communityId, isOtherCommunity } = useLinkedCommunity(communitySlug);
  const openTarget = useOpenTarget();
  const navigation = useNavigation();
  const { name, params } = useRoute();
  const [hasEntered, setHasEntered] = useState(false);

  if (!hasEntered && linkedCommunity && !isOtherCommunity) setHasEntered(true);
  const isEntering = !hasEntered && linkedCommunity !== undefined;

  const enter = useEffectEvent(() => {
    if (!isEntering) return;
    openTarget({ screen: name, params } as Target, linkedCommunity, () => navigation.goBack());
  });
  useEffect(() => enter(), [linkedCommunity?.id]);

  return { communityId, isEntering };
}

/** The way out of a link that leads nowhere; it takes the given milliseconds. */
export function useShowContentNotFound(isMissing: boolean, delay = 0) {
  const navigation = useNavigation<AppNavigation>();

  const leave = useEffectEvent(() => {
    if (!navigation.isFocused()) return;
    // Not with `replace`: only the root stack has the next screen, so that would take the tabs
    // away, too.
    navigation.pop();
    navigationRef.navigate('CommunityNotFound');
  });

  useEffect(() => {
    if (!isMissing) return;
    const timer = setTimeout(() => leave(), delay);
    return () => clearTimeout(timer);
  }, [isMissing, delay]);
}
