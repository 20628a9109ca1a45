import { useTheme } from '@/components/theme/useTheme';

import { getTabStyle, type TabScreen } from './getTabStyle';

/** What all top-tab navigators share: every tab is there at once, and only the bar changes tabs. */
export function useTopTabsLook() {
  const { background } = useTheme();
  const ground = { backgroundColor: background.primary };
  return {
    screenOptions: (screen: TabScreen) => ({
      lazy: false,
      swipeEnabled: false,
      animationEnabled: false,
      sceneStyle: [ground, getTabStyle(screen)],
    }),
    style: ground,
  };
}
