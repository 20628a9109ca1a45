import { fetchRequest } from '@/api/fetchRequest';
import type { IsAnswer } from '@/api/isAnswer';
import apiClient from '@/api/query/apiClient';
import type { QueryKey } from '@/api/query/queryKey';
import { useQuery, type QueryOptions } from '@/api/query/useQuery';
import { RefusedError, UnauthenticatedError } from '@/api/RefusedError';

const LONGEST_PAUSE_MS = 10_000;

/** From this number of failures on, the member is told. */
const TOLD_FAILURES = 2;

export type StartQuery<T> = {
  key: QueryKey;
  url: string;
  isAnswer?: IsAnswer<T>;
  /** Runs before anybody is given the answer. */
  beforeUse?: (answer: T) => Promise<void>;
  /** Failures after which a retry is no use: all refusals when absent. */
  isFinal?: (failure: Error) => boolean;
};

/**
 * Reads what the app can't start without: retries with a backoff until the platform answers or
 * refuses. `isLoading` is true until then, and not during later refetches. A failed refetch keeps
 * the data.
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
    isUnauthenticated: error instanceof UnauthenticatedError,
    /** Why the first answer is still missing. */
    loadingFailure: isLoading && failureCount >= TOLD_FAILURES ? failureReason : null,
  };
}

/** Prefetches the answer before any component reads it. */
export function prefetchStartQuery<T>(query: StartQuery<T>) {
  const { key, fetcher, ...persistence } = getRequest(query);
  return apiClient.prefetchQuery(key, fetcher, persistence);
}

const isRefusal = (failure: Error) => failure instanceof RefusedError;

const getRequest = <T>({ key, url, isAnswer, beforeUse, isFinal = isRefusal }: StartQuery<T>) => ({
  key,
  async fetcher({ signal }: { signal: AbortSignal }) {
    const answer = await fetchRequest<T>(url, { signal, isSilent: true, isAnswer }, true);
    await beforeUse?.(answer);
    return answer;
  },
  retry: (failures: number, failure: Error) =>
    !isFinal(failure) && (failures < 3 || apiClient.getQueryData(key) === undefined),
  retryDelay: (failures: number) => Math.min(1000 * 2 ** failures, LONGEST_PAUSE_MS),
});
