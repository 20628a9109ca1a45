/*
 * Hooks that read the user, the member record, the onboarding settings and the branded settings.
 * The user and the member come from the same query descriptions that `prefetchSession` uses, so a
 * hook that mounts later finds the prefetched answer or joins the running request. The onboarding
 * settings are a plain query without that start handling.
 */
import type { Query } from '@tanstack/react-query';

import { fetchRequest } from '@/api/fetchRequest';
import { isAnything } from '@/api/isAnswer';
import { isWorthAskingOnReturn } from '@/api/query/returns';
import { useQuery } from '@/api/query/useQuery';
import { UnauthenticatedError } from '@/api/RefusedError';
import { getBrandedMobileAppConfigUrl, getOnboardingUrl } from '@/api/urls/session';

import type { BrandedMobileApp } from './brandedRecords';
import { useCommunityContext } from './CommunityContext';
import { ONBOARDING_KEY } from './keys';
import type { OnboardingSettings } from './onboardingRecords';
import type { CommunityMember, User } from './records';
import { getMemberQuery, meQuery } from './sessionQueries';
import { useStartQuery } from './useStartQuery';

export function useGetMe({ enabled }: { enabled: boolean }) {
  // Only an `UnauthenticatedError` counts as the end of the session. After another failure, such
  // as a lost connection, the query may still be asked again.
  const isAccepted = ({ state }: Query<User>) => !(state.error instanceof UnauthenticatedError);
  const { data, ...query } = useStartQuery(meQuery, {
    enabled,
    // Not after the session has ended: it would disturb a new sign-in.
    refetchOnWindowFocus: (query) => isAccepted(query) && isWorthAskingOnReturn(query),
    refetchOnReconnect: isAccepted,
  });
  return { meData: data, ...query };
}

type CurrentCommunityMemberOptions = {
  enabled?: boolean;
  onSuccess?: (member: CommunityMember) => void;
  onError?: (error: Error) => void;
};

/** The signed-in user's member record in the current community. */
export function useGetCurrentCommunityMemberApi({
  enabled = true,
  ...callbacks
}: CurrentCommunityMemberOptions = {}) {
  const communityId = useCommunityContext().currentCommunity?.id;
  // The id is part of the query key, so each community has its own cache entry. Without a
  // community the query stays off, even if `enabled` is true.
  return useStartQuery(getMemberQuery(communityId), {
    ...callbacks,
    enabled: enabled && Boolean(communityId),
  });
}

export function useGetOnboarding({ enabled = true }: { enabled?: boolean } = {}) {
  const { data, isLoading, refetch, isRefetching } = useQuery(
    [ONBOARDING_KEY],
    () => fetchRequest<OnboardingSettings>(getOnboardingUrl(), {}, true),
    { enabled },
  );
  return { onboarding: data, isLoading, refetch, isRefetching };
}

/**
 * Serves as both times below: an answer counts as fresh for a day and stays in the cache as long
 * when no screen uses it. A shorter `gcTime` could drop it while it is still fresh.
 */
const DAY_MS = 24 * 60 * 60 * 1000;

/** The settings that the server keeps for this branded build. */
export function useGetBrandedMobileAppConfig({ enabled = true }: { enabled?: boolean } = {}) {
  const { data, isLoading } = useStartQuery<BrandedMobileApp>(
    {
      key: 'get-branded-mobile-app',
      url: getBrandedMobileAppConfigUrl(),
      // Also a community that has set nothing: it offers no registration.
      isAnswer: isAnything,
    },
    {
      enabled,
      staleTime: DAY_MS,
      gcTime: DAY_MS,
      // Only logged, so callers must cope with an `appConfig` that is undefined.
      onError: (error) => console.error('Error fetching branded mobile app config:', error),
    },
  );
  return { appConfig: data, isLoading };
}
