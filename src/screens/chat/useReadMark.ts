import { useIsFocused } from '@react-navigation/native';
import { focusManager } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';

/**
 * Debounce: people write in bursts, and an agent's answer changes many times while it is written.
 * The first mark waits, too, since a render too early makes the list lose the message that it is
 * opened at.
 */
const SETTLED_AFTER_MS = 500;

/**
 * Marks a chat read once its messages have loaded, and again after new ones while the member is
 * looking at it. `latest` changes with each new message.
 */
export function useReadMark(latest: unknown, markAsRead: () => Promise<unknown>) {
  const marked = useRef<unknown>(undefined);
  const shownSince = useRef(Infinity);
  const isOnTop = useIsFocused();

  const mark = useEffectEvent(() => {
    if (!latest || latest === marked.current || !focusManager.isFocused()) return;
    marked.current = latest;
    markAsRead().catch(() => {
      // Silent: the next message, or leaving the chat, tries again.
      marked.current = undefined;
    });
  });

  useEffect(() => {
    if (!isOnTop || !latest) return;
    shownSince.current = Math.min(shownSince.current, Date.now());
    const timer = setTimeout(mark, SETTLED_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isOnTop, latest]);

  useEffect(() => {
    if (!isOnTop) return;
    const stopListening = focusManager.subscribe((isAppInFront) => isAppInFront && mark());
    return () => {
      stopListening();
      // Who passes through on the way to a thread has seen nothing.
      if (Date.now() - shownSince.current >= SETTLED_AFTER_MS) mark();
      shownSince.current = Infinity;
    };
  }, [isOnTop]);
}
