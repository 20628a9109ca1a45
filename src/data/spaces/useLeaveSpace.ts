import { fetchRequest } from '@/api/fetchRequest';
import apiClient from '@/api/query/apiClient';
import { useMutation } from '@/api/query/useMutation';
import { sayRefusal } from '@/api/sayRefusal';
import { getLeaveSpace } from '@/api/urls/spaces';
import { useCommunityId } from '@/data/session/useCommunityId';

import type { Space } from './records';
import { refreshHome } from './refreshHome';

/** Leaves a space; the answer tells whether the member still belongs to it. */
export function useLeaveSpace({ spaceId }: { spaceId: number }) {
  const communityId = useCommunityId();
  const { mutateAsync, isLoading } = useMutation(
    () =>
      fetchRequest<Pick<Space, 'is_member'>>(
        getLeaveSpace({ communityId, spaceId }),
        { method: 'POST' },
        true,
      ),
    {
      onSuccess() {
        void apiClient.refetchQueries(['search-space', communityId, 'course']);
        void apiClient.refetchQueries(['get-space', communityId, spaceId]);
        void apiClient.refetchQueries(['get-spaces', communityId]);
        void apiClient.refetchQueries(['get-course-sections', communityId, spaceId]);
        refreshHome(communityId);
      },
      onError: sayRefusal,
    },
  );
  return { leaveSpace: () => mutateAsync(), isLoading };
}
