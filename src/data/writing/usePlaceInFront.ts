import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { inFront } from './outgoing';

/** For whatever sends words. By default the screen's title names the place. */
export function usePlaceInFront(place: string, name?: string) {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return undefined;
    const own = { place, name };
    inFront.current = own;
    return () => {
      // The next screen may have taken its turn already.
      if (inFront.current === own) inFront.current = undefined;
    };
  }, [isFocused, place, name]);
}
