import { AndroidSoftInputModes, KeyboardController } from 'react-native-keyboard-controller';

/**
 * The window pans to keep the focused field above the keyboard, instead of being resized.
 * Gives the operation that restores the default, so it serves as an effect as it stands.
 */
export function panWindowOverKeyboard(): () => void {
  KeyboardController.setInputMode(AndroidSoftInputModes.SOFT_INPUT_ADJUST_PAN);
  return () => KeyboardController.setDefaultMode();
}
