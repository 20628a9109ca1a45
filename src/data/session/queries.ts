import { fetchRequest } from '@/api/fetchRequest';
import type { PagedResponse } from '@/api/query/paging';
import { useQuery } from '@/api/query/useQuery';
import {
  getMeUrl,
  getCommunitiesUrl,
  getCurrentCommunityMemberUrl,
  getOnboardingUrl,
  getBrandedMobileAppConfigUrl,
} from '@/api/urls/session';
import { showAlert } from '@/device/alert/alert';

import type { BrandedMobileApp } from './brandedRecords';
import { useCommunityContext } from './CommunityContext';
import type { OnboardingSettings } from './onboardingRecords';
import type { User, Community, CommunityMember } from './records';

export const GET_ME_KEY = 'get-me';

export function useGetMe({ enabled }: { enabled: boolean }) {
  const { data, isLoading, isError } = useQuery(
    GET_ME_KEY,
    ({ signal }) => fetchRequest<User>(getMeUrl, { signal }, true),
    { enabled },
  );
  return { meData: data, isLoading, isError };
}

export type CommunitiesAnswer = Partial<PagedResponse<Community>>;

type Options = { enabled: boolean; onSuccess: (answer: CommunitiesAnswer) => void };

export function useGetCommunitiesApi({ enabled, onSuccess }: Options) {
  const { data, isLoading, refetch } = useQuery(
    'get-communities',
    ({ signal }) => fetchRequest<CommunitiesAnswer>(getCommunitiesUrl, { signal }, true),
    {
      enabled,
      onSuccess,
      onError: (error) => showAlert('Error getting communities', error.message),
    },
  );
  return { communities: data, isLoading, refetch };
}

type CurrentCommunityMemberOptions = {
  enabled?: boolean;
  onSuccess?: (member: CommunityMember) => void;
  onError?: (error: Error) => void;
};

/** The signed-in user's member record in the current community. */
export function useGetCurrentCommunityMemberApi({
  enabled = true,
  onSuccess,
  onError,
}: CurrentCommunityMemberOptions = {}) {
  const communityId = useCommunityContext().currentCommunity?.id;
  const { data, refetch, isLoading } = useQuery(
    ['get-current-community-member', communityId],
    ({ signal }) =>
      fetchRequest<CommunityMember>(
        getCurrentCommunityMemberUrl({ communityId }),
        { signal },
        true,
      ),
    { enabled: enabled && Boolean(communityId), onSuccess, onError },
  );
  return { data, refetch, isLoading };
}

export function useGetOnboarding({ enabled = true }: { enabled?: boolean } = {}) {
  const { data, isLoading, refetch, isRefetching } = useQuery(
    ['get-onboarding'],
    () => fetchRequest<OnboardingSettings>(getOnboardingUrl(), {}, true),
    { enabled, refetchOnWindowFocus: true },
  );
  return { onboarding: data, isLoading, refetch, isRefetching };
}

const DAY_MS = 24 * 60 * 60 * 1000;

/** The settings that the server keeps for this branded build. */
export function useGetBrandedMobileAppConfig({ enabled = true }: { enabled?: boolean } = {}) {
  const { data, isLoading } = useQuery(
    'get-branded-mobile-app',
    ({ signal }) =>
      fetchRequest<BrandedMobileApp>(getBrandedMobileAppConfigUrl(), { signal }, true),
    {
      enabled,
      staleTime: DAY_MS,
      gcTime: DAY_MS,
      onError: (error) => console.error('Error fetching branded mobile app config:', error),
    },
  );
  return { appConfig: data, isLoading };
}
