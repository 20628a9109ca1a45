import type { NavigationState, PartialState } from '@react-navigation/native';

import { navigationRef } from './navigationRef';
import type { Target } from './routes';

const getOpen = (state: NavigationState | PartialState<NavigationState> | undefined) =>
  state?.routes[state.index ?? 0];

/** What the screen in front is called, and the way back there: in a tab, or above them all. */
export function getScreenInFront(): { title?: string; target?: Target } {
  const top = getOpen(navigationRef.current?.getRootState());
  const shown = top?.name === 'Root' ? getOpen(getOpen(top.state)?.state) : top;
  if (!shown) return {};
  const { title }: { title?: string } = navigationRef.current?.getCurrentOptions() ?? {};
  // One of a modal's screens, or a tab of a lesson.
  const inner = getOpen(shown.state);
  const params = { ...shown.params, ...(inner && { screen: inner.name, params: inner.params }) };
  return { title, target: { screen: shown.name, params } as Target };
}
