import type { AppNavigation } from './routes';

/**
 * Leaves a screen once its work is done: now, or when the member comes back to it. By now they may
 * have followed a notification, and nothing may take them away from there.
 */
export function whenInFront(
  navigation: Pick<AppNavigation, 'isFocused' | 'addListener'>,
  leave: () => void,
) {
  if (navigation.isFocused()) return leave();
  const stopWaiting = navigation.addListener('focus', () => {
    stopWaiting();
    leave();
  });
}
