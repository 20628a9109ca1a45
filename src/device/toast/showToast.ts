import { AppState } from 'react-native';

import { onAppStateChange } from '../appState/onAppStateChange';
import { showSystemToast } from './toast';

const waiting = new Set<string>();

/**
 * Shows a translated text, once the app is in front. Some callers hand over more arguments, which
 * mean nothing here.
 */
export function showToast(text: string, ..._unused: unknown[]) {
  if (AppState.currentState === 'background') waiting.add(text);
  else showSystemToast(text);
}

onAppStateChange((isActive) => {
  if (!isActive) return;
  waiting.forEach((text) => showSystemToast(text));
  waiting.clear();
});
