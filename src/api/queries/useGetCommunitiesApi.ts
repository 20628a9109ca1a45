import { fetchRequest } from '@/api/fetchRequest';
import { useQuery } from '@/api/query/useQuery';
import type { PagedResponse } from '@/api/records/paging';
import type { Community } from '@/api/records/session';
import { getCommunitiesUrl } from '@/api/urls/session';
import { showAlert } from '@/device/alert/alert';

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
