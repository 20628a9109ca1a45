import { MutationCache, QueryCache, QueryClient } from '@tanstack/react-query';

import { RefusedError } from '@/api/RefusedError';
import { captureException, withScope } from '@/config/crashReporting/crashReporting';

import { getReportableVariables } from './reportableVariables';
import { shouldReportError } from './shouldReportError';

const queryCache = new QueryCache({
  onError(error, query) {
    console.error(error, query.queryKey, query.options);
    if (!shouldReportError(error)) return;
    withScope((scope) => {
      scope.setContext('query', { queryHash: query.queryHash });
      // Failures of one query for different ids belong together.
      scope.setFingerprint([query.queryHash.replace(/\d/g, '0')]);
      captureException(error);
    });
  },
});

const mutationCache = new MutationCache({
  onError(error, variables, _context, mutation) {
    if (!shouldReportError(error)) return;
    withScope((scope) => {
      scope.setContext('mutation', {
        mutationId: mutation.mutationId,
        variables: getReportableVariables(variables),
      });
      const { mutationKey } = mutation.options;
      if (mutationKey) scope.setFingerprint(mutationKey.map(String));
      captureException(error);
    });
  },
});

/** An expired session must lead to the sign-in at once, not after three more refusals. */
const isWorthRetrying = (failureCount: number, error: Error) =>
  failureCount < 3 && !(error instanceof RefusedError);

/** Holds all server data that the screens show, for the whole life of the app. */
export const queryClient = new QueryClient({
  queryCache,
  mutationCache,
  defaultOptions: {
    // A request without a network has to fail, so that the screen can say so: by default the
    // library would hold it back in silence until the device reports a connection.
    queries: { networkMode: 'always', refetchOnReconnect: true, retry: isWorthRetrying },
    mutations: { networkMode: 'always' },
  },
});
