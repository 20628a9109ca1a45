import { Keyboard } from 'react-native';
import { AndroidSoftInputModes, KeyboardController } from 'react-native-keyboard-controller';

import type { SoftKeyboard } from './types';

/** The window pans to keep the focused field above the keyboard, instead of being resized. */
export const panWindowOverKeyboard: SoftKeyboard['panWindowOverKeyboard'] = () => {
  KeyboardController.setInputMode(AndroidSoftInputModes.SOFT_INPUT_ADJUST_PAN);
  return () => KeyboardController.setDefaultMode();
};

export const dismissKeyboard: SoftKeyboard['dismissKeyboard'] = () => Keyboard.dismiss();
