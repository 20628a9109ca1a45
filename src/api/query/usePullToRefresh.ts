import { useState } from 'react';

import { sayRefusal } from '../sayRefusal';
import { tellOutage } from '../tellOutage';
import { UnavailableError } from '../UnavailableError';
import { dropLaterPages } from './dropLaterPages';
import type { QueryKey } from './queryKey';

/** The `refetch` of a query ends with its result, also when it fails; that of several with a list. */
const findError = (answer: unknown): Error | null | undefined =>
  Array.isArray(answer)
    ? answer.map(findError).find(Boolean)
    : (answer as { error?: Error | null } | undefined)?.error;

/**
 * The spinner of a list belongs to the member's own pull; other refetches go unseen. Lists under the
 * key `feeds`, which members read for many pages, begin at their first page again.
 */
export function usePullToRefresh(refetch: () => Promise<unknown>, feeds?: QueryKey) {
  const [isPulled, setIsPulled] = useState(false);

  const refresh = async () => {
    setIsPulled(true);
    const putBack = feeds ? dropLaterPages(feeds, { isShown: true }) : undefined;
    const error = findError(await refetch());
    setIsPulled(false);
    if (!error) return;
    // The old rows stay on the screen, and would pass for the refreshed ones.
    putBack?.();
    if (error instanceof UnavailableError) tellOutage();
    else sayRefusal(error);
  };

  const onRefresh = () => {
    if (!isPulled) void refresh();
  };
  return { refreshing: isPulled, onRefresh };
}
