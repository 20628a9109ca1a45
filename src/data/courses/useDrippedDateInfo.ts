import { useEffect, useState } from 'react';

import { getDrippedDateInfo } from './getDrippedDateInfo';

/** The longest delay of `setTimeout`, some 24 days; a longer one would fire at once. */
const MAX_DELAY_MS = 2 ** 31 - 1;

/** Like `getDrippedDateInfo`, and drawn again when the time comes. */
export function useDrippedDateInfo(drippedAt: string | null | undefined) {
  const [now, setNow] = useState(Date.now);
  const info = getDrippedDateInfo(drippedAt, undefined, now);
  const release = info.shouldShowDrippedDate && drippedAt ? new Date(drippedAt).getTime() : null;

  useEffect(() => {
    const delay = release === null ? Infinity : release - Date.now() + 1;
    if (delay > MAX_DELAY_MS) return;
    const timer = setTimeout(() => setNow(Date.now()), delay);
    return () => clearTimeout(timer);
  }, [release]);

  return info;
}
