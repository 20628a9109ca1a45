import type { NavigationState } from '@react-navigation/native';

import { coveredTab } from '@/device/layer/coveredTab';

export type TabScreen = { navigation: { getState: () => NavigationState }; route: { key: string } };

/** Not `isFocused`: what opens above the tabs leaves the current one in sight. */
export function getTabStyle({ navigation, route }: TabScreen) {
  const { routes, index } = navigation.getState();
  return routes[index]?.key === route.key ? undefined : coveredTab;
}
