import type { NavigationProp } from '@react-navigation/native';

import type { AppRoutes, Target } from './routes';

/** A target's name and params belong together; `navigate` checks them only when both are literal. */
export function navigateTo(
  navigation: Pick<NavigationProp<AppRoutes>, 'navigate'>,
  { screen, params }: Target,
) {
  (navigation.navigate as (screen: string, params?: object) => void)(screen, params);
}
