import { useEffect, useEffectEvent } from 'react';

import { useGetCurrentCommunityMemberApi } from '@/data/session/queries';
import { home, navigateTo } from '@/routes/navigateTo';
import { navigationRef } from '@/routes/navigationRef';
import type { ScreenProps } from '@/routes/routes';

import { useCommunityLinking } from './linkScreens';

/** Leads to the home of the link's community, or to the tabs where the community shows no home. */
export function HomeScreenLinking({ route, navigation }: ScreenProps<'HomeScreenLinking'>) {
  const { isEntering, isCommunitySet } = useCommunityLinking(route.params.communitySlug);
  const { data: member, isLoading } = useGetCurrentCommunityMemberApi();

  const leave = useEffectEvent(() => {
    navigation.pop();
    const hasHome = isCommunitySet && member?.features?.display_home_page;
    navigateTo(navigationRef, hasHome ? home : { screen: 'Root' });
  });
  const isDecided = !isEntering && !isLoading;
  useEffect(() => {
    if (isDecided) leave();
  }, [isDecided]);

  return null;
}
