import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useAtomValue, useSetAtom } from 'jotai';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { activeTabAtom, tabCountMapAtom, tabsAtom } from '@/data/home/homeAtoms';
import { useGetUnreadSpaceNotifications } from '@/data/spaces/queries';
import type { TabRoutes } from '@/routes/routes';
import { SpaceFilterProvider } from '@/screens/shared/memberFilters/SpaceFilterProvider';

import { HomeList } from './HomeList';
import { LevelGlow } from './LevelGlow';
import { useCoursesDirectoryConfig } from './tabs/useCoursesDirectoryConfig';
import { useEventsDirectoryConfig } from './tabs/useEventsDirectoryConfig';
import { useHomeFeedConfig } from './tabs/useHomeFeedConfig';
import { useMembersDirectoryConfig } from './tabs/useMembersDirectoryConfig';
import { useSpacesDirectoryConfig } from './tabs/useSpacesDirectoryConfig';
import { getWholeScreenConfig } from './tabs/wholeScreens';
import { useHomeTabs } from './useHomeTabs';
import { useRequestStoreReview } from './useRequestStoreReview';
import { useWelcomeNavigationFlow } from './useWelcomeNavigationFlow';

/** The messages tab is built while the member still reads. */
const MESSAGES_DELAY_MS = 2000;

type HomeScreenProps = {
  onOpen?: () => void;
  /** In place of everything, while it isn't known which tabs there are. */
  placeholder: ReactNode;
};

/** The start of the community: the tabs that it has chosen, one above the other in one list. */
export function HomeScreen({ onOpen, placeholder }: HomeScreenProps) {
  const { background } = useTheme();
  const navigation = useNavigation();
  const { isLoading } = useHomeTabs();
  const isLeaderboard = useAtomValue(activeTabAtom).kind === 'leaderboard';
  useTabCounts();
  useWelcomeNavigationFlow();
  useRequestStoreReview();

  const reportOpening = useEffectEvent(() => onOpen?.());
  useEffect(() => reportOpening(), []);

  useEffect(() => {
    const tabs = navigation.getParent<NavigationProp<TabRoutes>>();
    const timer = setTimeout(() => tabs?.preload('MessagesTab'), MESSAGES_DELAY_MS);
    return () => clearTimeout(timer);
  }, [navigation]);

  if (isLoading) return placeholder;
  return (
    <View style={[styles.screen, { backgroundColor: background.primary }]}>
      {isLeaderboard && <LevelGlow />}
      <SpaceFilterProvider>
        <ActiveTab />
      </SpaceFilterProvider>
    </View>
  );
}

function ActiveTab() {
  const chosenTab = useAtomValue(activeTabAtom);
  // Its page may have changed since it was chosen.
  const tab = useAtomValue(tabsAtom).find(({ key }) => key === chosenTab.key) ?? chosenTab;
  const feed = useHomeFeedConfig();
  const courses = useCoursesDirectoryConfig();
  const events = useEventsDirectoryConfig();
  const members = useMembersDirectoryConfig();
  const spaces = useSpacesDirectoryConfig();

  // Always the same component in the same place: the list outlives a change of tabs.
  switch (tab.kind) {
    case 'feed':
      return <HomeList {...feed} />;
    case 'courses':
      return <HomeList {...courses} />;
    case 'events':
      return <HomeList {...events} />;
    case 'members':
      return <HomeList {...members} />;
    case 'spaces':
      return <HomeList {...spaces} />;
    case 'leaderboard':
      return <HomeList {...getWholeScreenConfig(tab)} barColor="transparent" />;
    default:
      return <HomeList {...getWholeScreenConfig(tab)} />;
  }
}

/** What is new in the spaces shows on a tab that is named after them. */
function useTabCounts() {
  const { totalUnreadNotificationsCount: spaces } = useGetUnreadSpaceNotifications();
  const setTabCountMap = useSetAtom(tabCountMapAtom);
  useEffect(() => setTabCountMap({ spaces }), [spaces, setTabCountMap]);
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
