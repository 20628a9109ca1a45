import { fetchRequest } from '@/api/fetchRequest';
import { isAnything } from '@/api/isAnswer';
import { useQuery } from '@/api/query/useQuery';
import { getCustomScreenUrl } from '@/api/urls/home';

import type { CustomPage } from './records';

/** A page by its id. Requested without the session, as it is the same for everybody. */
export function useOrphanPageApi({ orphanScreenId }: { orphanScreenId?: number | string }) {
  const { data, isLoading, error, refetch } = useQuery(
    ['orphanPage', orphanScreenId],
    ({ signal }) =>
      fetchRequest<{ blocks?: CustomPage | null }>(
        getCustomScreenUrl({ screenId: orphanScreenId ?? '' }),
        // A page without blocks has an empty answer.
        { signal, isAnswer: isAnything },
      ),
    { enabled: orphanScreenId !== undefined && orphanScreenId !== null && orphanScreenId !== '' },
  );
  return { pageData: data?.blocks ?? undefined, isLoading, error, refetch };
}
