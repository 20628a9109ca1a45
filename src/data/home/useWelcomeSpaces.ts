import { keepPreviousData } from '@tanstack/react-query';

import { fetchRequest } from '@/api/fetchRequest';
import { useQuery } from '@/api/query/useQuery';
import { RefusedError } from '@/api/RefusedError';
import { getWelcomeDataUrl, getWelcomeSpacesUrl } from '@/api/urls/home';
import { isBrandedApp } from '@/config/brandedApp';
import { useCommunityContext } from '@/data/session/CommunityContext';
import { getSpaceScreenBySpaceId } from '@/data/spaces/getSpaceScreen';
import type { WelcomeData } from '@/data/spaces/records';

const FRESH_MS = 24 * 60 * 1000;

/** Where the welcome flow of a branded build leads new and returning members. */
export function useWelcomeSpaces({ enabled = true }: { enabled?: boolean } = {}) {
  const communityId = useCommunityContext().currentCommunity?.id;
  const options = {
    enabled: enabled && isBrandedApp,
    staleTime: FRESH_MS,
    gcTime: FRESH_MS,
    refetchOnWindowFocus: false,
    refetchOnMount: false,
    refetchOnReconnect: false,
  };
  const welcomeSpaces = useQuery(
    'get-welcome-spaces',
    ({ signal }) => fetchRequest(getWelcomeSpacesUrl(), { signal }, true),
    options,
  );
  const welcomeData = useQuery(
    'get-welcome-data',
    ({ signal }) => fetchRequest<WelcomeData>(getWelcomeDataUrl(), { signal }, true),
    options,
  );

  const { screens, spaces } = welcomeData.data?.welcome_data ?? {};
  const newMemberSpaceId = spaces?.new_member_space_id;
  const regularMemberSpaceId = spaces?.regular_member_space_id;
  const targets = useQuery(
    ['welcome-targets', communityId, newMemberSpaceId, regularMemberSpaceId],
    async () => ({
      new_member_space: await resolveSpace(newMemberSpaceId, communityId),
      regular_member_space: await resolveSpace(regularMemberSpaceId, communityId),
    }),
    {
      enabled: Boolean(communityId && welcomeData.data?.welcome_data),
      staleTime: FRESH_MS,
      placeholderData: keepPreviousData,
    },
  );

  return {
    welcomeData: targets.data
      ? {
          ...targets.data,
          new_member_screen_id: screens?.new_member_screen_id,
          regular_member_screen_id: screens?.regular_member_screen_id,
        }
      : null,
    isLoading: welcomeSpaces.isLoading || welcomeData.isLoading,
    isRefetching: welcomeSpaces.isRefetching || welcomeData.isRefetching,
    refetch: welcomeSpaces.refetch,
  };
}

async function resolveSpace(spaceId: number | string | null | undefined, communityId = 0) {
  if (!spaceId) return null;
  try {
    return await getSpaceScreenBySpaceId(Number(spaceId), communityId);
  } catch (error) {
    // Without the space, the welcome page can still show.
    if (error instanceof RefusedError) return null;
    throw error;
  }
}
