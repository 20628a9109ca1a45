import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useAppState } from '@/device/appState/useAppState';

/** People write in bursts, and an agent's answer changes many times while it is written. */
const SETTLED_AFTER_MS = 500;

/**
 * Marks a chat read once its messages are there, and again after all that comes in while the member
 * has it in front. `latest` changes with each news.
 */
export function useReadMark(latest: unknown, markAsRead: () => Promise<unknown>) {
  const marked = useRef<unknown>(undefined);
  const isFocused = useIsFocused();

  const mark = useEffectEvent(() => {
    if (!latest || latest === marked.current || appState.current !== 'active') return;
    marked.current = latest;
    markAsRead().catch(() => {
      // Nobody asked for it: the next news, or leaving the chat, tries again.
      marked.current = undefined;
    });
  });
  const appState = useAppState((isActive) => isActive && isFocused && mark());

  useEffect(() => {
    if (!isFocused || !latest) return;
    const timer = setTimeout(mark, marked.current ? SETTLED_AFTER_MS : 0);
    return () => clearTimeout(timer);
  }, [isFocused, latest]);
  useEffect(() => (isFocused ? () => mark() : undefined), [isFocused]);
}
