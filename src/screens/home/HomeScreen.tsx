import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useSetAtom } from 'jotai';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { tabCountMapAtom } from '@/data/home/homeAtoms';
import { useGetUnreadSpaceNotifications } from '@/data/spaces/queries';
import { teller } from '@/data/writing/outgoing';
import type { AppNavigation, TabRoutes } from '@/routes/routes';
import { whenInFront } from '@/routes/whenInFront';
import { SpaceFilterProvider } from '@/screens/members/filters/SpaceFilterProvider';

import { HomeTabs } from './HomeTabs';
import { useHomeTabs } from './useHomeTabs';
import { useRequestStoreReview } from './useRequestStoreReview';
import { useWelcomeNavigationFlow } from './useWelcomeNavigationFlow';

/** Delay before the tab of the messages is prefetched. */
const PREPARATION_DELAY_MS = 2000;

type HomeScreenProps = {
  onOpen?: () => void;
  /** In place of everything, while it isn't known which tabs there are. */
  placeholder: ReactNode;
};

/** The start of the community: the tabs that it has chosen, one above the other in one list. */
export function HomeScreen({ onOpen, placeholder }: HomeScreenProps) {
  const { background } = useTheme();
  const navigation = useNavigation<AppNavigation>();
  const { isLoading, isReady } = useHomeTabs();
  useTabCounts();
  useWelcomeNavigationFlow();
  useRequestStoreReview();

  const reportOpening = useEffectEvent(() => onOpen?.());
  useEffect(() => reportOpening(), []);

  // Who has come by a link or a notification may be where the words wait.
  useEffect(() => {
    if (isReady) whenInFront(navigation, () => teller.tellSoon());
  }, [isReady, navigation]);

  useEffect(() => {
    const tabs = navigation.getParent<NavigationProp<TabRoutes>>();
    const timer = setTimeout(() => tabs?.preload('MessagesTab'), PREPARATION_DELAY_MS);
    return () => clearTimeout(timer);
  }, [navigation]);

  if (!isReady) return isLoading ? placeholder : null;
  return (
    <View style={[styles.screen, { backgroundColor: background.primary }]}>
      <SpaceFilterProvider>
        <HomeTabs />
      </SpaceFilterProvider>
    </View>
  );
}

/** The unread count of the spaces shows on the tab "spaces". */
function useTabCounts() {
  const { totalUnreadNotificationsCount: spaces } = useGetUnreadSpaceNotifications();
  const setTabCountMap = useSetAtom(tabCountMapAtom);
  useEffect(() => setTabCountMap({ spaces }), [spaces, setTabCountMap]);
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
