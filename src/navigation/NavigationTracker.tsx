import {
  DarkTheme,
  DefaultTheme,
  NavigationContainer,
  type NavigationContainerProps,
} from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import type { RouteRecord } from '@/data/analytics/mapRouteToPath';
import { useAnalyticsApi } from '@/data/analytics/useAnalyticsApi';
import { useLaunchState } from '@/navigation/linking/useLaunchState';
import { navigationRef } from '@/routes/navigationRef';
import { useRouteNameContext } from '@/routes/RouteNameContext';

import { PendingTargetProvider } from './pendingTarget';
import { useForegroundTime } from './useForegroundTime';

type NavigationTrackerProps = Omit<NavigationContainerProps, 'onReady'> & {
  colorScheme: string;
  rootBackgroundColor: string;
  onReady: (container: typeof navigationRef) => void;
};

/** The navigation container; tells analytics which pages the member sees, and for how long. */
export function NavigationTracker({
  colorScheme,
  rootBackgroundColor,
  onReady,
  children,
  ...containerProps
}: NavigationTrackerProps) {
  const { setCurrentRouteName } = useRouteNameContext();
  const { trackPageView, trackPageExit } = useAnalyticsApi();
  const foregroundTime = useForegroundTime();
  const lastRoute = useRef<RouteRecord>(undefined);
  const launch = useLaunchState();

  const forgetStoredRouteName = useEffectEvent(() => setCurrentRouteName(''));
  useEffect(() => forgetStoredRouteName(), []);

  const enter = (route?: RouteRecord) => {
    lastRoute.current = route;
    foregroundTime.restart();
    setCurrentRouteName(route?.name ?? '');
  };

  const handleStateChange = () => {
    const previous = lastRoute.current;
    const route = navigationRef.getCurrentRoute();
    if (route?.name && route.name === previous?.name) return;
    if (route?.name) {
      trackPageView({ currentRoute: route });
      if (previous) trackPageExit({ currentRoute: previous, duration: foregroundTime.read() });
    }
    enter(route);
  };

  if (!launch.isKnown) return null;
  return (
    <NavigationContainer
      {...containerProps}
      ref={navigationRef}
      initialState={launch.state}
      documentTitle={{ enabled: false }}
      theme={colorScheme === 'dark' ? DarkTheme : getLightTheme(rootBackgroundColor)}
      onReady={() => {
        enter(navigationRef.getCurrentRoute());
        onReady(navigationRef);
      }}
      onStateChange={handleStateChange}
    >
      <PendingTargetProvider>{children}</PendingTargetProvider>
    </NavigationContainer>
  );
}

const getLightTheme = (background: string) => ({
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background },
});
