/*
 * Fetches the onboarding settings as a query under one fixed key, which lets a caller with enabled
 * set to false read what another has already loaded.
 */
import { fetchRequest } from '@/api/fetchRequest';
import { useQuery } from '@/api/query/useQuery';
import { getOnboardingUrl } from '@/api/urls/session';

import type { OnboardingSettings } from './records';

export function useGetOnboarding({ enabled = true }: { enabled?: boolean } = {}) {
  const { data, isLoading, refetch, isRefetching } = useQuery(
    ['get-onboarding'],
    () => fetchRequest<OnboardingSettings>(getOnboardingUrl(), {}, true),
    { enabled, refetchOnWindowFocus: true },
  );
  return { onboarding: data, isLoading, refetch, isRefetching };
}
