import { useEffect, useRef } from 'react';

/** Nobody sees another name and changes their aim faster. */
const AIMING_MS = 400;

/**
 * Whether another row stood in the place of this one until a moment ago: each letter of a search
 * brings another list, and a finger on its way would choose whoever stands there now.
 */
export function useReplacedRows(keys: readonly (number | string)[]) {
  const latest = useRef({ keys, replacedAt: keys.map(() => -AIMING_MS) });
  useEffect(() => {
    const { keys: before, replacedAt } = latest.current;
    // While others are loading, the finger is still on its way to these.
    if (keys.length === 0) return;
    const now = performance.now();
    latest.current = {
      keys,
      // Each row has its own time: the next page of a list leaves those before it in place.
      replacedAt: keys.map((key, index) => {
        const hasChanged = index < before.length && before[index] !== key;
        return hasChanged ? now : (replacedAt[index] ?? -AIMING_MS);
      }),
    };
  });
  return (index: number) =>
    performance.now() - (latest.current.replacedAt[index] ?? -AIMING_MS) < AIMING_MS;
}
