import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

/**
 * Keeps the app's state in a ref, so that a change draws nothing anew, and tells when the app
 * comes to the front or leaves it.
 */
export function useAppState(onChange?: (isActive: boolean) => void) {
  const appState = useRef(AppState.currentState);

  const record = useEffectEvent((next: AppStateStatus) => {
    const wasActive = appState.current === 'active';
    const isActive = next === 'active';
    appState.current = next;
    if (isActive !== wasActive) onChange?.(isActive);
  });

  useEffect(() => {
    const subscription = AppState.addEventListener('change', (next) => record(next));
    return () => subscription.remove();
  }, []);

  return appState;
}
