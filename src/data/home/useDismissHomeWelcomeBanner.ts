import { fetchRequest } from '@/api/fetchRequest';
import { useMutation } from '@/api/query/useMutation';
import { getCurrentCommunityMemberUrl } from '@/api/urls/session';
import { useCommunityId } from '@/data/session/useCommunityId';

/** Has the platform remember that the member closed the welcome banner of the home screen. */
export function useDismissHomeWelcomeBanner() {
  const communityId = useCommunityId();
  const { mutateAsync, isLoading } = useMutation(() =>
    fetchRequest(
      getCurrentCommunityMemberUrl({ communityId }),
      {
        method: 'PUT',
        body: JSON.stringify({ display_home_welcome_banner: false }),
        isSilent: true,
      },
      true,
    ),
  );
  return { dismissHomeWelcomeBanner: mutateAsync, isLoading };
}
