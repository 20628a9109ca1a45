import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useUserSession } from '@/data/session/UserSessionContext';

import { inFront } from './outgoing';

/** For whatever sends words. By default the screen's title names the place. */
export function usePlaceInFront(place: string, name?: string) {
  const { chosenCommunityId: communityId } = useUserSession();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return undefined;
    const own = { place, name, communityId };
    inFront.current = own;
    return () => {
      // The next screen may have taken its turn already.
      if (inFront.current === own) inFront.current = undefined;
    };
  }, [isFocused, place, name, communityId]);
}
