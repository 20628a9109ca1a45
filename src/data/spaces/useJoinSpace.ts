import { useState } from 'react';

import { isUncertain } from '@/api/lostAnswer';
import apiClient from '@/api/query/apiClient';
import { patchRecord } from '@/api/query/patchRecord';
import { useMutation } from '@/api/query/useMutation';
import { getJoinSpace } from '@/api/urls/spaces';
import { ROOM_KEY, MESSAGES_KEY } from '@/data/chat/keys';
import { SECTIONS_KEY } from '@/data/courses/keys';
import { useCommunityId } from '@/data/session/useCommunityId';

import { SPACE_KEY, SPACES_KEY, FOUND_SPACES_KEY } from './keys';
import { changeMembership, getMembershipScope, showMembership } from './membership';
import type { Space } from './records';
import { refreshHome } from './refreshHome';

type Options = { spaceId: number | undefined; onSuccess?: () => void };

/** Joins a space as an optimistic update, and refetches what depends on the membership. */
export function useJoinSpace({ spaceId, onSuccess }: Options) {
  const communityId = useCommunityId();
  const [isLoadingSearchSpaceRefetch, setIsLoadingSearchSpaceRefetch] = useState(false);

  const refresh = (id: number) => {
    // Marking posts read needs the membership's id.
    void apiClient.refetchQueries([SPACE_KEY, communityId, id]);
    void apiClient.refetchQueries([SPACES_KEY, communityId]);
    void apiClient
      .refetchQueries([FOUND_SPACES_KEY, communityId, 'course'])
      .finally(() => setIsLoadingSearchSpaceRefetch(false));
    void apiClient.refetchQueries([SECTIONS_KEY, communityId, id]);
    refreshHome(communityId);
    void apiClient.invalidateQueries(MESSAGES_KEY);
    void apiClient.invalidateQueries(ROOM_KEY);
  };
  const { mutateAsync, isLoading } = useMutation(
    (id: number) => changeMembership(getJoinSpace({ communityId, spaceId: id }), true),
    {
      scope: getMembershipScope,
      optimistic: (id) =>
        patchRecord<Space>([[SPACE_KEY, communityId]], id, () => ({ is_member: true })),
      onSuccess(answer, id) {
        showMembership(communityId, id, answer);
        onSuccess?.();
        refresh(id);
      },
      onError(error, id) {
        setIsLoadingSearchSpaceRefetch(false);
        // The platform may have made the change all the same.
        if (isUncertain(error)) refresh(id);
      },
    },
  );

  const joinSpace = async () => {
    if (!spaceId) throw new Error('Space ID is required');
    setIsLoadingSearchSpaceRefetch(true);
    return mutateAsync(spaceId);
  };
  return {
    joinSpace,
    isLoading,
    /** True until the course cards have been refetched. */
    isLoadingSearchSpaceRefetch,
  };
}
