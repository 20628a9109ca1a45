import { useState } from 'react';

type Ask = (options: { throwOnError: true }) => Promise<unknown>;

/**
 * Loads a further page of a list; `name` is its own, and absent where the list ends. After a failure
 * only the member asks again. The library forgets one with the next refetch: the list would seem to
 * end there, or ask without end.
 */
export function useFurtherPage(name: string | undefined, ask: Ask) {
  const [asked, setAsked] = useState<{ name: string; hasFailed: boolean }>();
  const hasFailed = asked?.name === name ? asked?.hasFailed : undefined;
  return {
    /** Also while it is asked for again. */
    hasFailed: Boolean(hasFailed),
    async fetch() {
      // At its end another page would set the list back to its last answer.
      if (name === undefined) return;
      // On its way, or failed a moment ago: the list draws that before it is noted here, and asks again.
      if (hasFailed === false) return;
      if (!hasFailed) setAsked({ name, hasFailed: false });
      const failure = () => ({ name, hasFailed: true });
      setAsked(await ask({ throwOnError: true }).then(() => undefined, failure));
    },
  };
}
