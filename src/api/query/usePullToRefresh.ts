import { useState } from 'react';

import { showToast } from '@/device/toast/showToast';

import { tellOutage } from '../tellOutage';
import { UnavailableError } from '../UnavailableError';

/** The `refetch` of a query ends with its result, also when it fails; that of several with a list. */
const findError = (answer: unknown): Error | null | undefined =>
  Array.isArray(answer)
    ? answer.map(findError).find(Boolean)
    : (answer as { error?: Error | null } | undefined)?.error;

/** The spinner of a list belongs to the member's own pull; other refetches go unseen. */
export function usePullToRefresh(refetch: () => Promise<unknown>) {
  const [isPulled, setIsPulled] = useState(false);

  const refresh = async () => {
    setIsPulled(true);
    const error = findError(await refetch());
    setIsPulled(false);
    // What is held stays, and would pass for new.
    if (error instanceof UnavailableError) tellOutage();
    else if (error) showToast(error.message);
  };

  const onRefresh = () => {
    if (!isPulled) void refresh();
  };
  return { refreshing: isPulled, onRefresh };
}
