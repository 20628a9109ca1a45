import { NavigationContext, useIsFocused } from '@react-navigation/native';
import { use, useEffect } from 'react';

import { useCurrentSpaceContext } from './CurrentSpaceContext';
import type { Space } from './records';

/**
 * Makes the space in front the current one until its screen closes. Null is one that is still loading:
 * who stands there is in no other space either. Undefined changes nothing.
 */
export function useEnterSpace(space: Space | null | undefined) {
  const { setCurrentSpace } = useCurrentSpaceContext();
  const navigation = use(NavigationContext);
  const isInFront = useIsFocused();
  useEffect(() => {
    if (isInFront && space !== undefined) setCurrentSpace(space);
  }, [isInFront, space, setCurrentSpace]);

  // Whoever writes a post elsewhere, hours later, has not chosen this space for it.
  const spaceId = space?.id;
  useEffect(() => {
    const leave = () => setCurrentSpace((current) => (current?.id === spaceId ? null : current));
    const tab = navigation?.getParent('BottomTabNavigator');
    const stopListening = tab?.addListener('blur', ({ target }) => {
      const { routes, index } = tab.getState();
      // A form that opens above the tabs belongs to the space.
      if (routes[index]?.key !== target) leave();
    });
    return () => {
      stopListening?.();
      leave();
    };
  }, [spaceId, navigation, setCurrentSpace]);
}

/** For a post or comment that a notification has opened: its reader is in no space that lies below. */
export function useLeaveOtherSpace(spaceId: number | string | undefined) {
  const { currentSpace } = useCurrentSpaceContext();
  const isThere = !currentSpace || currentSpace.id === Number(spaceId);
  useEnterSpace(isThere ? undefined : null);
}
