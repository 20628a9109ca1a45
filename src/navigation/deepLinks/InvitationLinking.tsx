import { useEffect, useEffectEvent } from 'react';

import { useCommunityContext } from '@/data/session/CommunityContext';
import { getSpaceScreenBySpaceId } from '@/data/spaces/getSpaceScreen';
import { useJoinSpaceWithInvitationToken } from '@/data/spaces/mutations';
import { navigateTo } from '@/routes/navigateTo';
import { navigationRef } from '@/routes/navigationRef';
import type { ScreenProps } from '@/routes/routes';

/** Accepts the invitation and leads to its space, or to the tabs. */
export function InvitationLinking({ route, navigation }: ScreenProps<'InvitationLinking'>) {
  const { currentCommunity } = useCommunityContext();
  const { joinSpaceWitInvitationToken } = useJoinSpaceWithInvitationToken();

  const accept = useEffectEvent(async (invitationToken: string) => {
    const answer = await joinSpaceWitInvitationToken({ invitationToken }).catch(() => undefined);
    const spaceId = answer?.redirect_to_space_id;
    const isInView = navigation.isFocused();
    navigation.pop();
    if (!isInView) return;
    // Without this screen its own navigation is gone as well.
    if (!spaceId) return navigateTo(navigationRef, { screen: 'Root' });
    const target = await getSpaceScreenBySpaceId(spaceId, currentCommunity?.id ?? 0);
    navigateTo(navigationRef, target);
  });

  const invitationToken = route.params?.invitation_token;
  useEffect(() => {
    if (invitationToken) accept(invitationToken).catch(() => {}); // The member stays where they are.
  }, [invitationToken]);

  return null;
}
