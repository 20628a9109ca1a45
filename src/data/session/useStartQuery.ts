import { fetchRequest } from '@/api/fetchRequest';
import type { IsAnswer } from '@/api/isAnswer';
import apiClient from '@/api/query/apiClient';
import type { QueryKey } from '@/api/query/queryKey';
import { useQuery, type QueryOptions } from '@/api/query/useQuery';
import { RefusedError } from '@/api/RefusedError';

const LONGEST_PAUSE_MS = 10_000;

/** A single failure may pass in a moment; from the second on the member is told. */
const TOLD_FAILURES = 2;

export type StartQuery<T> = {
  key: QueryKey;
  url: string;
  isAnswer?: IsAnswer<T>;
  /** Runs before anybody is given the answer. */
  beforeUse?: (answer: T) => Promise<void>;
};

/**
 * Reads what the app cannot start without: it asks until the platform answers or refuses. Loading
 * means the time until then; a later refetch draws nothing anew and replaces nothing by a failure.
 */
export function useStartQuery<T>(
  query: StartQuery<T>,
  { enabled = true, ...options }: QueryOptions<T> = {},
) {
  const { key, fetcher, ...persistence } = getRequest(query);
  const { data, error, isError, isFetched, failureCount, failureReason, refetch } = useQuery<T>(
    key,
    fetcher,
    { ...options, enabled, ...persistence },
  );
  const isLoading = enabled && !isFetched;
  return {
    data,
    refetch,
    isError,
    isFetched,
    isLoading,
    isRefused: error instanceof RefusedError,
    /** Why the first answer is still missing. */
    loadingFailure: isLoading && failureCount >= TOLD_FAILURES ? failureReason : null,
  };
}

/** Asks before anything that reads the answer is drawn. */
export function prefetchStartQuery<T>(query: StartQuery<T>) {
  const { key, fetcher, ...persistence } = getRequest(query);
  return apiClient.prefetchQuery(key, fetcher, persistence);
}

const getRequest = <T>({ key, url, isAnswer, beforeUse }: StartQuery<T>) => ({
  key,
  async fetcher({ signal }: { signal: AbortSignal }) {
    const answer = await fetchRequest<T>(url, { signal, isSilent: true, isAnswer }, true);
    await beforeUse?.(answer);
    return answer;
  },
  retry: (failures: number, failure: Error) =>
    !(failure instanceof RefusedError) &&
    (failures < 3 || apiClient.getQueryData(key) === undefined),
  retryDelay: (failures: number) => Math.min(1000 * 2 ** failures, LONGEST_PAUSE_MS),
});
