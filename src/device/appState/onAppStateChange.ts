import { AppState } from 'react-native';

/** Tells when the app comes to the front or leaves it; gives the way to stop. */
export function onAppStateChange(listener: (isActive: boolean) => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => listener(state === 'active'));
  return () => subscription.remove();
}
