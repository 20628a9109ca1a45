import { useEffect, useEffectEvent } from 'react';

import { getSpaceScreenBySpaceId } from '@/data/spaces/getSpaceScreen';
import { useJoinSpaceWithInvitationToken } from '@/data/spaces/mutations';
import { navigateTo, toHome } from '@/routes/navigateTo';
import { navigationRef } from '@/routes/navigationRef';
import type { ScreenProps } from '@/routes/routes';

import { useCommunityLinking } from './linkScreens';

/** Accepts the invitation, in its community, and leads to its space, or home. */
export function InvitationLinking({ route, navigation }: ScreenProps<'InvitationLinking'>) {
  const { invitation_token: invitationToken, communitySlug = '' } = route.params;
  const { isEntering, communityId } = useCommunityLinking(communitySlug);
  const { joinSpaceWitInvitationToken } = useJoinSpaceWithInvitationToken();

  const accept = useEffectEvent(async (token: string) => {
    const answer = await joinSpaceWitInvitationToken({ invitationToken: token }).catch(
      () => undefined,
    );
    const spaceId = answer?.redirect_to_space_id;
    const isInView = navigation.isFocused();
    navigation.pop();
    if (!isInView) return;
    // Through the container: this screen's own navigation ends with the screen.
    if (!spaceId) return navigateTo(navigationRef, toHome());
    const target = await getSpaceScreenBySpaceId(spaceId, communityId);
    navigateTo(navigationRef, target);
  });

  const token = isEntering ? undefined : invitationToken;
  useEffect(() => {
    if (token) accept(token).catch(() => {}); // The member stays where they are.
  }, [token]);

  return null;
}
