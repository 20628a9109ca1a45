import { useState } from 'react';

import { sayRefusal } from '../sayRefusal';
import { tellOutage } from '../tellOutage';
import { UnavailableError } from '../UnavailableError';
import { dropLaterPages } from './dropLaterPages';
import type { QueryKey } from './queryKey';

/** The error in the result of a `refetch`, which never rejects, or in a list of results. */
const findError = (answer: unknown): Error | null | undefined =>
  Array.isArray(answer)
    ? answer.map(findError).find(Boolean)
    : (answer as { error?: Error | null } | undefined)?.error;

/**
 * Shows the spinner for the member's own pull only, not for other refetches. Lists under the key
 * `feeds` begin at their first page again.
 */
export function usePullToRefresh(refetch: () => Promise<unknown>, feeds?: QueryKey) {
  const [isPulled, setIsPulled] = useState(false);

  const refresh = async () => {
    setIsPulled(true);
    const putBack = feeds ? dropLaterPages(feeds, { isShown: true }) : undefined;
    const error = findError(await refetch());
    setIsPulled(false);
    if (!error) return;
    // After a failure the former rows, all of them, stay.
    putBack?.();
    if (error instanceof UnavailableError) tellOutage();
    else sayRefusal(error);
  };

  const onRefresh = () => {
    if (!isPulled) void refresh();
  };
  return { refreshing: isPulled, onRefresh };
}
