import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

import apiClient from '@/api/query/apiClient';
import { useCommunityContext } from '@/data/session/CommunityContext';
import { CURRENT_MEMBER_KEY } from '@/data/session/keys';
import { HomeScreen } from '@/screens/home/HomeScreen';
import { LiveNowBanner } from '@/screens/home/live/LiveNowBanner';

import { NavigationSkeleton } from '../NavigationSkeleton';
import { Stack, TabStack } from './TabStack';
import { useAdvertising } from './useAdvertising';

/** A swipe leads back home wherever it begins, not only at the edge. */
const BACK_FROM_ANYWHERE = { fullScreenGestureEnabled: true };

export function HomeStackNavigator({ onOpen }: { onOpen: () => void }) {
  useFreshHome();
  useAdvertising();
  return (
    <TabStack screenOptions={BACK_FROM_ANYWHERE}>
      <Stack.Screen name="Home" options={{ headerShown: false }}>
        {() => (
          <>
            <HomeScreen
              onOpen={onOpen}
              placeholder={<NavigationSkeleton shouldRenderBottomTabPlaceholder={false} />}
            />
            <LiveNowBanner />
          </>
        )}
      </Stack.Screen>
    </TabStack>
  );
}

/** Refetches the member's record, which holds the home tabs, after each return to the tab. */
function useFreshHome() {
  const communityId = useCommunityContext().currentCommunity?.id;
  const isStart = useRef(true);
  useFocusEffect(
    useCallback(() => {
      // Not at the app's start, which has just fetched the record.
      const wasStart = isStart.current;
      isStart.current = false;
      if (!communityId || wasStart) return;
      void apiClient.refetchQueries([CURRENT_MEMBER_KEY, communityId]);
    }, [communityId]),
  );
}
