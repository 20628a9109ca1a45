import type { NavigationState, PartialState } from '@react-navigation/native';

import { navigationRef } from './navigationRef';
import type { Target } from './routes';

const getOpen = (state: NavigationState | PartialState<NavigationState> | undefined) =>
  state?.routes[state.index ?? 0];

/** The way back to the screen in front: in a tab, or above them all. */
export function getTargetInFront(): Target | undefined {
  const top = getOpen(navigationRef.current?.getRootState());
  const shown = top?.name === 'Root' ? getOpen(getOpen(top.state)?.state) : top;
  if (!shown) return undefined;
  // One of a modal's screens, or a tab of a lesson.
  const inner = getOpen(shown.state);
  const params = {
    ...shown.params,
    ...(inner && { screen: inner.name, params: inner.params }),
    // A notification's thread opened above its room. Whoever is in the room has left it.
    parentMessageId: undefined,
  };
  return { screen: shown.name, params } as Target;
}
