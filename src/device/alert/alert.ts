// oxlint-disable-next-line no-restricted-imports -- the one place that says when alerts follow each other
import { Alert, AppState } from 'react-native';

import { onAppStateChange } from '../appState/onAppStateChange';
import { showInTurn } from './showInTurn';

/** In turn, since the system shows one alert: the next would take the place of the one in view. */
const { showAlert, showAgain } = showInTurn(
  ({ title, message, buttons = [{ text: 'OK' }] }, onClose) => {
    const closing = buttons.map((button) => ({
      ...button,
      onPress() {
        try {
          button.onPress?.();
        } finally {
          onClose();
        }
      },
    }));
    Alert.alert(title, message, closing, { onDismiss: onClose });
  },
  () => AppState.currentState !== 'background',
);
export { showAlert };

// An alert that meets the moment in which the app leaves the front is lost, and nobody hears of it.
onAppStateChange((isActive) => isActive && showAgain());
