import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { onAppStateChange } from '@/device/appState/onAppStateChange';

import { reopen } from './changes';
import { changeDraft } from './store';

/** Enough to look something up, or for a picture, before the first word. */
const MOMENT_MS = 15 * 60_000;

/** Ends what was only begun at a place when the member opens it, or comes back after a while. */
export function useReopen(place: string) {
  const isOnTop = useIsFocused();
  const leftAt = useRef(Infinity);
  useEffect(() => changeDraft(place, reopen), [place]);
  useEffect(() => {
    if (!isOnTop) return;
    const leave = () => {
      leftAt.current = Date.now();
    };
    const comeBack = () => {
      if (Date.now() - leftAt.current > MOMENT_MS) changeDraft(place, reopen);
    };
    comeBack();
    const stopListening = onAppStateChange((isActive) => (isActive ? comeBack() : leave()));
    return () => {
      stopListening();
      leave();
    };
  }, [place, isOnTop]);
}
