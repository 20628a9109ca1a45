import { KeyboardController } from 'react-native-keyboard-controller';

/** Whether the member may be writing, in the app or in a page that it shows. */
export const isTyping = (): boolean => KeyboardController.isVisible();
