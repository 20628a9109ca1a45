import { useNavigation } from '@react-navigation/native';

import apiClient from '@/api/query/apiClient';
import { useCommunityId } from '@/data/session/useCommunityId';
import type { Space } from '@/data/spaces/records';
import { useJoinSpace } from '@/data/spaces/useJoinSpace';
import { useLeaveSpace } from '@/data/spaces/useLeaveSpace';

/** Joins or leaves a space and goes back to it. */
export function useSpaceActions({ space }: { space: Pick<Space, 'id' | 'community_id'> }) {
  const navigation = useNavigation();
  const communityId = useCommunityId(space.community_id);
  const { joinSpace, isLoading: isJoining } = useJoinSpace({ spaceId: space.id });
  const { leaveSpace, isLoading: isLeaving } = useLeaveSpace({ spaceId: space.id });

  const goBackToSpace = () => {
    void apiClient.refetchQueries(['get-space', communityId, space.id]);
    // By now the member may have gone back already.
    if (navigation.isFocused()) navigation.goBack();
  };

  // What fails is said by the requests themselves.
  const handleJoinSpace = async () => {
    const answer = await joinSpace().catch(() => undefined);
    if (answer?.is_member) goBackToSpace();
  };
  const handleLeaveSpace = async (onLeft?: () => void) => {
    const answer = await leaveSpace().catch(() => undefined);
    if (!answer || answer.is_member) return;
    onLeft?.();
    goBackToSpace();
  };
  return { handleJoinSpace, handleLeaveSpace, isJoining, isLeaving };
}
