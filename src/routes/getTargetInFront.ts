import type { NavigationState, PartialState } from '@react-navigation/native';

import { navigationRef } from './navigationRef';
import type { Target } from './routes';

const getOpen = (state: NavigationState | PartialState<NavigationState> | undefined) =>
  state?.routes[state.index ?? 0];

/** The way back to the screen in front, from wherever: in a tab, or above them all. */
export function getTargetInFront(): Target | undefined {
  const top = getOpen(navigationRef.current?.getRootState());
  const shown = top?.name === 'Root' ? getOpen(getOpen(top.state)?.state) : top;
  return shown && ({ screen: shown.name, params: shown.params } as Target);
}
