import { useEffect, useRef } from 'react';

/** Nobody sees another name and changes their aim faster. */
const AIMING_MS = 400;

/**
 * Whether another row stood in the place of this one until a moment ago: each letter brings another
 * list, and a finger on its way would choose whoever stands there now.
 */
export function useReplacedRows(keys: readonly (number | string)[]) {
  const latest = useRef({ keys, before: keys, since: 0 });
  useEffect(() => {
    const { keys: before } = latest.current;
    // While others are loading, the finger is still on its way to these.
    if (keys.length === 0 || String(before) === String(keys)) return;
    latest.current = { keys, before, since: performance.now() };
  });
  return (index: number) => {
    const { keys: now, before, since } = latest.current;
    const hasChanged = index < before.length && before[index] !== now[index];
    return hasChanged && performance.now() - since < AIMING_MS;
  };
}
