import { fetchRequest } from '@/api/fetchRequest';
import { useQuery } from '@/api/query/useQuery';
import type { User } from '@/api/records/session';
import { getMeUrl } from '@/api/urls/session';

export const GET_ME_KEY = 'get-me';

export function useGetMe({ enabled }: { enabled: boolean }) {
  const { data, isLoading, isError } = useQuery(
    GET_ME_KEY,
    ({ signal }) => fetchRequest<User>(getMeUrl, { signal }, true),
    { enabled },
  );
  return { meData: data, isLoading, isError };
}
