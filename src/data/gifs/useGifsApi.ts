import { asList } from '@/api/query/asList';
import { useQuery } from '@/api/query/useQuery';
import { getSearchGifsUrl, getTrendingGifsUrl, GIPHY_API_KEY } from '@/api/urls/services';

import type { GifResult } from './records';

/** The GIFs for a search text; without one those that are popular now. */
export function useGifsApi(query = '') {
  const { data, isLoading } = useQuery(
    ['get-gifs', query],
    async ({ signal }) => {
      const apiKey = GIPHY_API_KEY;
      const url = query ? getSearchGifsUrl({ apiKey, query }) : getTrendingGifsUrl({ apiKey });
      // A bare request: the service belongs to somebody else, whom the platform's headers don't concern.
      const answer = await fetch(url, { signal });
      return (await answer.json()) as { data?: GifResult[] };
    },
    { refetchOnWindowFocus: false, refetchOnReconnect: false },
  );
  return { gifs: asList(data?.data), isLoading };
}
