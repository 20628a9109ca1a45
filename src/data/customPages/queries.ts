import { fetchRequest } from '@/api/fetchRequest';
import { useQuery } from '@/api/query/useQuery';
import { getCustomScreenUrl } from '@/api/urls/home';

import type { CustomPage } from './records';

/** A page by its id. It is the same for everybody, so nobody's session goes along. */
export function useOrphanPageApi({ orphanScreenId }: { orphanScreenId?: number | string }) {
  const { data, isLoading, error, refetch } = useQuery(
    ['orphanPage', orphanScreenId],
    ({ signal }) =>
      fetchRequest<{ blocks?: CustomPage | null }>(
        getCustomScreenUrl({ screenId: orphanScreenId ?? '' }),
        // A page without blocks is empty.
        { signal, isAnswer: () => true },
      ),
    { enabled: orphanScreenId !== undefined && orphanScreenId !== null && orphanScreenId !== '' },
  );
  return { pageData: data?.blocks ?? undefined, isLoading, error, refetch };
}
