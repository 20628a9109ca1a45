import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useCommunityId } from '@/data/session/useCommunityId';

import { inFront, teller } from './outgoing';

/** For whatever sends words; `name` says for whom or where, `commentId` what all of them answer. */
export function usePlaceInFront(place: string, name?: string, commentId?: number) {
  const communityId = useCommunityId();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return undefined;
    const own = { place, name, communityId, commentId };
    inFront.current = own;
    teller.tellSoon();
    return () => {
      // The next screen may have taken its turn already.
      if (inFront.current === own) inFront.current = undefined;
      teller.tellSoon();
    };
  }, [isFocused, place, name, communityId, commentId]);
}
