import type { AppNavigation } from './routes';

/**
 * Leaves a screen whose work is done, but only while the member is looking at it: now, or when they
 * come back. They may have followed a notification, from which nothing may take them away.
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
