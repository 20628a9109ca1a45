import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useCommunityId } from '@/data/session/useCommunityId';
import { getTargetInFront } from '@/routes/getTargetInFront';
import { navigationRef } from '@/routes/navigationRef';

import { inFront } from './outgoing';

/** For whatever sends words: those that fail later lead back here. By default the screen's title names it. */
export function usePlaceInFront(place: string, name?: string) {
  const communityId = useCommunityId();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return undefined;
    const { title }: { title?: string } = navigationRef.current?.getCurrentOptions() ?? {};
    const own = { place, name: name ?? title, communityId, target: getTargetInFront() };
    inFront.current = own;
    return () => {
      // The next screen may have taken its turn already.
      if (inFront.current === own) inFront.current = undefined;
    };
  }, [isFocused, place, name, communityId]);
}
