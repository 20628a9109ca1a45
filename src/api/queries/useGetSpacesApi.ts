import { fetchRequest } from '@/api/fetchRequest';
import { useQuery } from '@/api/query/useQuery';
import type { Space } from '@/api/records/space';
import { getSpacesUrl } from '@/api/urls/spaces';
import { useCommunityContext } from '@/contexts/CommunityContext';
import { t } from '@/i18n/translate';
import { handleApiError } from '@/utils/handleApiError';

import { asList } from './asList';

type Options = { enabled?: boolean; onError?: (message: string) => void };

/** All spaces of the current community. */
export function useGetSpacesApi({ enabled, onError }: Options = { enabled: true }) {
  const communityId = useCommunityContext().currentCommunity?.id;
  const { data, isLoading, refetch, isRefetching } = useQuery(
    ['get-spaces', communityId],
    ({ signal }) => fetchRequest<Space[]>(getSpacesUrl({ communityId }), { signal }, true),
    {
      enabled: Boolean(enabled && communityId),
      onError: (error) => {
        onError?.(error.message);
        handleApiError({ errorMessage: t('errors.unableToFetchSpaces') });
      },
    },
  );
  const spaces = data && asList(data);
  return {
    spaces,
    sideBarVisibleSpaces: spaces?.filter((space) => space.show_in_spaces_segment ?? true),
    isLoading,
    refetch,
    isRefetching,
  };
}
