/*
 * Sends the invitation's token once the link's community is entered, then swaps this screen for
 * the space that the answer names, or for home. A refusal is told to the member and ends at home
 * too; another failure of the request brings up the retry view, which starts the same path again.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { RefusedError } from '@/api/RefusedError';
import { sayRefusal } from '@/api/sayRefusal';
import { RetryView } from '@/components/containers/RetryView';
import { getSpaceScreenBySpaceId } from '@/data/spaces/getSpaceScreen';
import { useJoinSpaceWithInvitationToken } from '@/data/spaces/mutations';
import { navigateTo, toHome } from '@/routes/navigateTo';
import { navigationRef } from '@/routes/navigationRef';
import type { ScreenProps } from '@/routes/routes';
import { whenInFront } from '@/routes/whenInFront';

import { useCommunityLinking } from './linkScreens';

/** Accepts the invitation, in its community, and leads to its space, or home. */
export function InvitationLinking({ route, navigation }: ScreenProps<'InvitationLinking'>) {
  const { invitation_token: invitationToken, communitySlug = '' } = route.params;
  const { isEntering, communityId } = useCommunityLinking(communitySlug);
  const { joinSpaceWitInvitationToken } = useJoinSpaceWithInvitationToken();
  const [hasFailed, setHasFailed] = useState(false);

  /** The space that the invitation was for, if the platform accepts it and it names one. */
  const join = (token: string) =>
    joinSpaceWitInvitationToken({ invitationToken: token }).then(
      (answer) => answer?.redirect_to_space_id,
      (error: Error) => {
        // A refusal is final, so it resolves without a space; what is thrown on reaches `start`
        // and allows a retry.
        if (!(error instanceof RefusedError)) throw error;
        sayRefusal(error);
      },
    );

  const accept = async (token: string) => {
    const spaceId = await join(token);
    // The invitation has been accepted by now. Without this `catch`, a failed lookup would show
    // the retry view, which sends the token again.
    const target = spaceId
      ? await getSpaceScreenBySpaceId(spaceId, communityId).catch(() => toHome())
      : toHome();
    // The member may have gone back before the answer came, and the screen then in front has to
    // stay.
    whenInFront(navigation, () => {
      navigation.pop();
      // Through the container: this screen's own navigation ends with the screen.
      navigateTo(navigationRef, target);
    });
  };
  const start = (token: string) => {
    setHasFailed(false);
    accept(token).catch(() => setHasFailed(true));
  };

  // Held back while the community is switched; when it turns from undefined into the token, the
  // effect below runs.
  const token = isEntering ? undefined : invitationToken;
  const startAtOnce = useEffectEvent(start);
  useEffect(() => {
    if (token) startAtOnce(token);
  }, [token]);

  if (!hasFailed || !token) return null;
  return <RetryView onRetry={() => start(token)} />;
}
