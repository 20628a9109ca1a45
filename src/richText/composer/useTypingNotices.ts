import { useRef } from 'react';

const STOP_AFTER_MS = 3000;

/** Tells others that the member is typing and, debounced, that they have stopped. */
export function useTypingNotices(sendTypingEvent?: () => void, sendStopTypingEvent?: () => void) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Not cleared with the composer: who leaves has stopped typing, too.
  return () => {
    sendTypingEvent?.();
    clearTimeout(timer.current);
    timer.current = setTimeout(() => sendStopTypingEvent?.(), STOP_AFTER_MS);
  };
}
