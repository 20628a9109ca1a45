import type { NavigationState } from '@react-navigation/native';

import { useCurrentSpaceContext } from '@/data/spaces/CurrentSpaceContext';

type Tab = { navigation: { getState: () => NavigationState }; route: { key: string } };

/**
 * A space that lies open in a tab is not where the member is once they have gone to another one: what
 * they write there isn't for it. Its screen makes it the current one again.
 */
export function useSpaceOfTab() {
  const { setCurrentSpace } = useCurrentSpaceContext();
  return ({ navigation, route }: Tab) => ({
    blur() {
      // A form that opens above the tabs belongs to the space.
      const { routes, index } = navigation.getState();
      if (routes[index]?.key !== route.key) setCurrentSpace(null);
    },
  });
}
