import type { NavigationProp } from '@react-navigation/native';

import type { AppRoutes, Target } from './routes';

/**
 * The first screen of the home tab, whatever is open in the tabs. Made anew for each use: a tab takes
 * no notice of params that it has had before.
 */
export const toHome = (): Target => ({
  screen: 'Root',
  params: { screen: 'HomeTab', params: { screen: 'Home', pop: true } },
});

/** The member's notifications, whatever is open in their tab. */
export const toNotifications = (): Target => ({
  screen: 'Root',
  params: {
    screen: 'NotificationsTab',
    params: { screen: 'Notifications', params: { notificationGroup: 'inbox' }, pop: true },
  },
});

/**
 * Opens a target in the nearest stack that has its screen. "Root" exists once: whatever covers the
 * tabs closes.
 */
export function navigateTo(
  navigation: Pick<NavigationProp<AppRoutes>, 'navigate'>,
  { screen, params }: Target,
) {
  // A target's name and params belong together; `navigate` sees that only when both are literal.
  const navigate = navigation.navigate as (
    screen: string,
    params?: object,
    options?: { pop?: boolean },
  ) => void;
  navigate(screen, params, { pop: screen === 'Root' });
}
