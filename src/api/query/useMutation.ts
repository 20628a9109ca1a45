import {
  MutationObserver,
  notifyManager,
  useQueryClient,
  type MutationObserverOptions,
  type MutationObserverResult,
} from '@tanstack/react-query';
import { useCallback, useState, useSyncExternalStore } from 'react';

import { t, type TextKey } from '@/i18n/translate';

import { isUncertain } from '../lostAnswer';
import { sayRefusalAs } from '../sayRefusal';
import { keepInSight, type Undo } from './earlyChanges';
import { followEvent } from './fetchAgain';

type MutationOptions<TData, TVariables> = Pick<
  MutationObserverOptions<TData, Error, TVariables>,
  'gcTime' | 'mutationKey' | 'retry' | 'retryDelay'
> & {
  onSuccess?: (data: TData, variables: TVariables) => unknown;
  onError?: (error: Error, variables: TVariables) => unknown;
  onSettled?: (data: TData | undefined, error: Error | null, variables: TVariables) => unknown;
  /**
   * Optimistic update: changes the cache before the server has answered, and gives the undo. It may
   * run again on newer data, so it has to be idempotent: it states what the record becomes.
   */
  optimistic?: (variables: TVariables) => Undo | Undo[];
  /**
   * Said when the request fails. Absent: early changes say the server's own words. False: `onError`
   * tells the member.
   */
  refusal?: TextKey | false;
  /** Requests that give the same text leave one after another, in the order of the taps. */
  scope?: (variables: TVariables) => string;
};

type MutationResult<TData, TVariables> = Pick<
  MutationObserverResult<TData, Error, TVariables>,
  'data' | 'error' | 'isError' | 'isSuccess'
> & {
  isLoading: boolean;
  mutate: (variables: TVariables) => void;
  mutateAsync: (variables: TVariables) => Promise<TData>;
};

type Call<TData, TVariables> = MutationObserver<TData, Error, TVariables, Early>;

/** Changes server data. The component is not drawn again for it, and cannot tell how it goes. */
export function useMutate<TData, TVariables = void>(
  mutationFn: (variables: TVariables) => Promise<TData>,
  options: MutationOptions<TData, TVariables> = {},
  onCall?: (call: Call<TData, TVariables>) => void,
): (variables: TVariables) => Promise<TData> {
  const client = useQueryClient();
  return (variables) => {
    // One for each call: a request that waits for its turn keeps the ids that it was made with, even
    // when the component has moved on to another record.
    const call = new MutationObserver(client, toLibraryOptions(mutationFn, options, variables));
    onCall?.(call);
    // Subscribes once, or the library would never remove the call from its cache.
    const leave = call.subscribe(() => {});
    return call.mutate(variables).finally(leave);
  };
}

/** Changes server data, and tells how the latest change goes. */
export function useMutation<TData, TVariables = void>(
  mutationFn: (variables: TVariables) => Promise<TData>,
  options: MutationOptions<TData, TVariables> = {},
): MutationResult<TData, TVariables> {
  const [call, setCall] = useState<Call<TData, TVariables>>();
  const mutateAsync = useMutate(mutationFn, options, setCall);
  const subscribe = useCallback(
    (onChange: () => void) => call?.subscribe(notifyManager.batchCalls(onChange)) ?? (() => {}),
    [call],
  );
  const result = useSyncExternalStore(subscribe, () => call?.getCurrentResult());
  const {
    data,
    error = null,
    isError = false,
    isSuccess = false,
    isPending = false,
  } = result ?? {};

  const mutate = (variables: TVariables) => void mutateAsync(variables).catch(() => {});

  return { data, error, isError, isSuccess, isLoading: isPending, mutate, mutateAsync };
}

type Early = ReturnType<typeof keepInSight> | undefined;

function toLibraryOptions<TData, TVariables>(
  mutationFn: (variables: TVariables) => Promise<TData>,
  {
    optimistic,
    refusal,
    scope,
    onSuccess,
    onError,
    onSettled,
    ...options
  }: MutationOptions<TData, TVariables>,
  variables: TVariables,
): MutationObserverOptions<TData, Error, TVariables, Early> {
  return {
    ...options,
    scope: scope && { id: scope(variables) },
    mutationFn,
    onMutate: () => optimistic && keepInSight([optimistic(variables)].flat()),
    onSuccess(data, _variables, early) {
      early?.confirm();
      return onSuccess?.(data, variables);
    },
    onError(error, _variables, early) {
      const entries = early?.takeBack();
      // The platform may have made the change all the same.
      if (isUncertain(error)) entries?.forEach(followEvent);
      const isToldHere = refusal || (early && refusal !== false);
      if (isToldHere) sayRefusalAs(error, refusal ? t(refusal) : error.message);
      return onError?.(error, variables);
    },
    onSettled: (data, error) => onSettled?.(data, error, variables),
  };
}
