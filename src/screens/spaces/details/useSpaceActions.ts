import { useNavigation } from '@react-navigation/native';

import type { Space } from '@/data/spaces/records';
import { useJoinSpace } from '@/data/spaces/useJoinSpace';
import { useLeaveSpace } from '@/data/spaces/useLeaveSpace';

/** Joins or leaves a space and goes back to it. */
export function useSpaceActions({ space }: { space: Pick<Space, 'id'> }) {
  const navigation = useNavigation();
  const { joinSpace, isLoading: isJoining } = useJoinSpace({ spaceId: space.id });
  const { leaveSpace, isLoading: isLeaving } = useLeaveSpace({ spaceId: space.id });

  const goBackToSpace = () => {
    // The member may have gone back already.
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
