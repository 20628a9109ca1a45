import { Alert } from 'react-native';

import { showInTurn } from './showInTurn';

const LONGEST_WAIT_MS = 60_000;

/** In turn, since the system shows one alert: the next would take the place of the one in view. */
export const showAlert = showInTurn(({ title, message, buttons = [{ text: 'OK' }] }, onClose) => {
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
}, LONGEST_WAIT_MS);
