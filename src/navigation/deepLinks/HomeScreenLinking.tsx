/*
 * Draws nothing and waits for the switch to the link's community, then removes itself and goes
 * home through the container's ref.
 */
import { useEffect, useEffectEvent } from 'react';

import { navigateTo, toHome } from '@/routes/navigateTo';
import { navigationRef } from '@/routes/navigationRef';
import type { ScreenProps } from '@/routes/routes';

import { useCommunityLinking } from './linkScreens';

/** Leads to the first screen of the link's community. */
export function HomeScreenLinking({ route, navigation }: ScreenProps<'HomeScreenLinking'>) {
  const { isEntering } = useCommunityLinking(route.params.communitySlug);

  const leave = useEffectEvent(() => {
    navigation.pop();
    navigateTo(navigationRef, toHome());
  });
  useEffect(() => {
    // False from the first render when there is no community to switch to, so the screen leaves
    // right after mounting.
    if (!isEntering) leave();
  }, [isEntering]);

  return null;
}
