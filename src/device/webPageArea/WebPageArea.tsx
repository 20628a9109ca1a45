import { KeyboardAvoidingView } from 'react-native-keyboard-controller';

import type { WebPageAreaProps } from './types';

/** On older phones a page doesn't hear of the keyboard, which would cover its fields. */
export const WebPageArea = ({ children }: WebPageAreaProps) => (
  <KeyboardAvoidingView automaticOffset behavior="padding" style={{ flex: 1 }}>
    {children}
  </KeyboardAvoidingView>
);
