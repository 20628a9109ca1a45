import {
  useMutation as useCachedMutation,
  type UseMutationOptions,
  type UseMutationResult,
} from '@tanstack/react-query';

export type MutationOptions<TData, TVariables, TContext> = Omit<
  UseMutationOptions<TData, Error, TVariables, TContext>,
  'mutationFn'
>;

export type MutationResult<TData, TVariables, TContext = unknown> = Pick<
  UseMutationResult<TData, Error, TVariables, TContext>,
  'data' | 'error' | 'isError' | 'isSuccess' | 'mutate' | 'mutateAsync'
> & { isLoading: boolean };

/** Changes server data; the callbacks then patch the cached entries that show it. */
export function useMutation<TData, TVariables = void, TContext = unknown>(
  mutationFn: (variables: TVariables) => Promise<TData>,
  options: MutationOptions<TData, TVariables, TContext> = {},
): MutationResult<TData, TVariables, TContext> {
  const { data, error, isError, isSuccess, isPending, mutate, mutateAsync } = useCachedMutation({
    ...options,
    mutationFn,
  });
  return { data, error, isError, isSuccess, isLoading: isPending, mutate, mutateAsync };
}
