import { fetchRequest } from '@/api/fetchRequest';
import { useQuery } from '@/api/query/useQuery';
import type { Space } from '@/api/records/space';
import { getSpaceBySlugUrl } from '@/api/urls/spaces';

type Options = { communityId: number; spaceSlug: string; onError?: (error: Error) => void };

/** The space that an address names. */
export function useGetSpaceBySlugUrl({ communityId, spaceSlug, onError }: Options) {
  const { data, isLoading } = useQuery(
    ['get-space-by-slug', communityId, spaceSlug],
    ({ signal }) =>
      fetchRequest<Space>(getSpaceBySlugUrl({ communityId, spaceSlug }), { signal }, true),
    { enabled: communityId !== 0, onError },
  );
  return { space: data, isLoading };
}
