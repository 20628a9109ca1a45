import {
  focusManager,
  MutationCache,
  notifyManager,
  onlineManager,
  QueryCache,
  QueryClient,
} from '@tanstack/react-query';

import { handleApiError } from '@/api/handleApiError';
import { isToldElsewhere } from '@/api/isToldElsewhere';
import { UnavailableError } from '@/api/UnavailableError';
import { captureException, withScope } from '@/config/crashReporting/crashReporting';
import { onNetworkChange } from '@/device/network/onNetworkChange';
import { t, type TextKey } from '@/i18n/translate';

import { askUntilAnswered } from './fetchAgain';
import { isWorthAsking, type Screen } from './inSight';
import { getReportableVariables } from './reportableVariables';
import { retryUpTo } from './retries';
import { isWorthAskingOnReturn, listenToReturns } from './returns';
import { shouldReportError } from './shouldReportError';
import { takeTurns } from './takeTurns';

declare module '@tanstack/react-query' {
  interface Register {
    queryMeta: {
      /** Said to the member when the query fails. */
      failure?: TextKey;
      /** Absent: whoever reads the entry stands above all screens. */
      screen?: Screen;
    };
  }
}

// By itself the library listens to a browser's window, which a phone doesn't have.
focusManager.setEventListener(listenToReturns);
onlineManager.setEventListener(onNetworkChange);
// Changes are reported at once. By default the library uses a timer, which fires late after a tap.
notifyManager.setScheduler(queueMicrotask);

const queryCache = new QueryCache({
  onError(error, query) {
    // An outage was told by the request itself.
    if (error instanceof UnavailableError) return;
    const [name, ...parameters] = query.queryKey;
    // The parameters may hold what a member searched for.
    const described = JSON.stringify([name, ...parameters.map(getReportableVariables)]);
    console.error(error, described);
    // Here, and not in the components, the alert shows once however many show the entry. A refetch
    // is the app's own idea; a pull or another try shows by itself how it went.
    const { failure } = query.meta ?? {};
    const isFirst = query.state.data === undefined && query.state.errorUpdateCount === 1;
    if (failure && isFirst && !isToldElsewhere(error)) {
      handleApiError({ errorMessage: t(failure) });
    }
    if (!shouldReportError(error)) return;
    withScope((scope) => {
      scope.setContext('query', { queryHash: described });
      // Failures of one query for different ids belong together.
      scope.setFingerprint([described.replace(/\d/g, '0')]);
      captureException(error);
    });
  },
});
takeTurns(queryCache);
askUntilAnswered(queryCache);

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

/** Dedupes requests: an answer is fresh, not stale, for this time, and all who ask share it. */
const SHARED_MS = 2000;

/** Holds all server data that the screens show, for the whole life of the app. */
export const queryClient = new QueryClient({
  queryCache,
  mutationCache,
  defaultOptions: {
    // A request without a network has to fail, so that the screen can say so: by default the
    // library would hold it back in silence until the device reports a connection.
    queries: {
      networkMode: 'always',
      refetchOnReconnect: isWorthAsking,
      refetchOnWindowFocus: isWorthAskingOnReturn,
      retry: retryUpTo(3),
      staleTime: SHARED_MS,
    },
    mutations: { networkMode: 'always' },
  },
});
