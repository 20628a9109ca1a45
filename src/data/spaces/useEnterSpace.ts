import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useCurrentSpaceContext } from './CurrentSpaceContext';
import type { Space } from './records';

/**
 * Makes the space in front the current one until its screen closes. Null is one that is still loading:
 * who stands there is in no other space either. Undefined changes nothing.
 */
export function useEnterSpace(space: Space | null | undefined) {
  const { setCurrentSpace } = useCurrentSpaceContext();
  const isInFront = useIsFocused();
  useEffect(() => {
    if (isInFront && space !== undefined) setCurrentSpace(space);
  }, [isInFront, space, setCurrentSpace]);

  // Whoever writes a post elsewhere, hours later, has not chosen this space for it.
  const spaceId = space?.id;
  useEffect(
    () => () => setCurrentSpace((current) => (current?.id === spaceId ? null : current)),
    [spaceId, setCurrentSpace],
  );
}
