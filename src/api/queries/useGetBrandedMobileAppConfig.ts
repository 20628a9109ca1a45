import { fetchRequest } from '@/api/fetchRequest';
import { useQuery } from '@/api/query/useQuery';
import type { BrandedMobileApp } from '@/api/records/brandedApp';
import { getBrandedMobileAppConfigUrl } from '@/api/urls/session';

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
