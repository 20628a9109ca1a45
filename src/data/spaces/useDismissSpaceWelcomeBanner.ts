import { fetchRequest } from '@/api/fetchRequest';
import { useMutation } from '@/api/query/useMutation';
import { updateSpaceMemberPayload } from '@/api/urls/spaces';
import { useCommunityId } from '@/data/session/useCommunityId';

/** Has the platform remember that a member closed the welcome banner of a space. */
export function useDismissSpaceWelcomeBanner() {
  const communityId = useCommunityId();
  const { mutateAsync, isLoading } = useMutation((spaceMemberId: number) =>
    fetchRequest(
      updateSpaceMemberPayload({ communityId, spaceMemberId }),
      {
        method: 'PUT',
        body: JSON.stringify({ display_space_welcome_banner: false }),
        isSilent: true,
      },
      true,
    ),
  );
  return { dismissSpaceWelcomeBanner: mutateAsync, isLoading };
}
