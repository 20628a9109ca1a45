import { AndroidSoftInputModes, KeyboardController } from 'react-native-keyboard-controller';

import type { PanWindowOverKeyboard } from './types';

/**
 * The window pans to keep the focused field above the keyboard. Only for screens that make no room
 * for the keyboard themselves: their fields would rise twice.
 */
export const panWindowOverKeyboard: PanWindowOverKeyboard = () => {
  KeyboardController.setInputMode(AndroidSoftInputModes.SOFT_INPUT_ADJUST_PAN);
  return () => KeyboardController.setDefaultMode();
};
