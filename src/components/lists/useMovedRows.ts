import { useCallback, useEffect, useRef } from 'react';

/** Nobody sees a movement and changes their aim faster. */
const AIMING_MS = 300;

/**
 * Whether rows have just moved, for `PressFilter`: a finger that comes down now was aimed at what
 * stood there before, and would open or delete its neighbour. The keys are those of a screenful,
 * beginning at the end of the list that stays in place.
 */
export function useMovedRows(keys: readonly string[]) {
  const shownKeys = useRef<readonly string[]>([]);
  const movedAt = useRef(-AIMING_MS);
  useEffect(() => {
    // Other rows in the place of all, as of another tab, have not moved.
    const hasMoved = shownKeys.current.some((key, index) => {
      const isAt = keys.indexOf(key);
      return isAt >= 0 && isAt !== index;
    });
    if (hasMoved) movedAt.current = performance.now();
    shownKeys.current = keys;
  });
  const haveRowsMoved = useCallback(() => performance.now() - movedAt.current < AIMING_MS, []);
  /** For a list that knows of other movements, such as a row that has grown. */
  const noteMovement = useCallback(() => {
    movedAt.current = performance.now();
  }, []);
  return { haveRowsMoved, noteMovement };
}
