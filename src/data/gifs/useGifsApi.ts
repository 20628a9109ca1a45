import { asList } from '@/api/query/asList';
import { hasNoAnswer } from '@/api/query/noAnswer';
import { useQuery } from '@/api/query/useQuery';
import { getSearchGifsUrl, getTrendingGifsUrl, GIPHY_API_KEY } from '@/api/urls/services';
import { t } from '@/i18n/translate';

import type { GifResult } from './records';

/** The GIFs for a search text; without one those that are popular now. */
export function useGifsApi(query = '') {
  const { data, isLoading, isError, refetch } = useQuery(
    ['get-gifs', query],
    async ({ signal }) => {
      const apiKey = GIPHY_API_KEY;
      const url = query ? getSearchGifsUrl({ apiKey, query }) : getTrendingGifsUrl({ apiKey });
      // A bare request: the service belongs to somebody else, whom the platform's headers don't concern.
      const answer = await fetch(url, { signal });
      if (!answer.ok) throw new Error(t('errors.requestFailed'));
      return (await answer.json()) as { data?: GifResult[] };
    },
    { refetchOnWindowFocus: false, refetchOnReconnect: false },
  );
  return {
    gifs: asList(data?.data),
    isLoading,
    hasFailed: hasNoAnswer({ data, isError }),
    refetch,
  };
}
