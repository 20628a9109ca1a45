import { useRef } from 'react';

const STOP_AFTER_MS = 3000;

/** Tells others with each change that the member writes, and a while after the last that it is over. */
export function useTypingNotices(sendTypingEvent?: () => void, sendStopTypingEvent?: () => void) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The timer outlives the composer: who leaves has stopped writing too.
  return () => {
    sendTypingEvent?.();
    clearTimeout(timer.current);
    timer.current = setTimeout(() => sendStopTypingEvent?.(), STOP_AFTER_MS);
  };
}
