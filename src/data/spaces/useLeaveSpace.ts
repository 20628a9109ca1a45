import { isUncertain } from '@/api/lostAnswer';
import apiClient from '@/api/query/apiClient';
import { useMutation } from '@/api/query/useMutation';
import { sayRefusal } from '@/api/sayRefusal';
import { getLeaveSpace } from '@/api/urls/spaces';
import { SECTIONS_KEY } from '@/data/courses/keys';
import { useCommunityId } from '@/data/session/useCommunityId';

import { SPACE_KEY, SPACES_KEY, FOUND_SPACES_KEY } from './keys';
import { changeMembership, getMembershipScope, showMembership } from './membership';
import { refreshHome } from './refreshHome';

/** Leaves a space; the answer tells whether the member still belongs to it. */
export function useLeaveSpace({ spaceId }: { spaceId: number }) {
  const communityId = useCommunityId();
  const refresh = () => {
    void apiClient.refetchQueries([FOUND_SPACES_KEY, communityId, 'course']);
    void apiClient.refetchQueries([SPACE_KEY, communityId, spaceId]);
    void apiClient.refetchQueries([SPACES_KEY, communityId]);
    void apiClient.refetchQueries([SECTIONS_KEY, communityId, spaceId]);
    refreshHome(communityId);
  };
  const { mutateAsync, isLoading } = useMutation(
    () => changeMembership(getLeaveSpace({ communityId, spaceId }), false),
    {
      scope: () => getMembershipScope(spaceId),
      onSuccess(answer) {
        showMembership(communityId, spaceId, answer);
        refresh();
      },
      onError(error) {
        sayRefusal(error);
        // The platform may have made the change all the same.
        if (isUncertain(error)) refresh();
      },
    },
  );
  return { leaveSpace: () => mutateAsync(), isLoading };
}
