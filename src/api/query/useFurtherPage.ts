import { useState } from 'react';

import type { PagedQueryData } from './paging';

type FurtherPage<TPage> = {
  isThere: boolean;
  isFetching: boolean;
  ask: () => Promise<{ data?: PagedQueryData<TPage> }>;
};

/**
 * Loads the page before the first one that is held (`end` 0) or after the last one (-1), and tells
 * whether that failed. The library forgets it with the next refetch: a list would seem to end there,
 * or ask without end.
 */
export function useFurtherPage<TPage>(
  data: PagedQueryData<TPage> | undefined,
  end: 0 | -1,
  { isThere, isFetching, ask }: FurtherPage<TPage>,
) {
  const heldPage = data?.pages.at(end);
  const [askedBeyond, setAskedBeyond] = useState<TPage>();
  return {
    // Had a page come, it would stand at this end now.
    hasFailed: !isFetching && heldPage !== undefined && heldPage === askedBeyond,
    async fetch() {
      // At its end another page would set the list back to its last answer.
      if (!isThere || heldPage === undefined) return;
      const answer = ask();
      setAskedBeyond(heldPage);
      const { data: latest } = await answer;
      if (latest?.pages.at(end) === heldPage) return;
      setAskedBeyond((asked) => (asked === heldPage ? undefined : asked));
    },
  };
}
