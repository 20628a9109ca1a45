import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { onAppStateChange } from '@/device/appState/onAppStateChange';

import { MOMENT_MS, reopen } from './changes';
import { changeDraft } from './store';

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
