import type { ReactNode } from 'react';
import { TouchableWithoutFeedback, View } from 'react-native';

import { dismissKeyboard } from '@/device/softKeyboard/softKeyboard';

/** A tap that no control inside takes closes the keyboard. */
export function DismissKeyboard({ children }: { children: ReactNode }) {
  return (
    <TouchableWithoutFeedback onPress={dismissKeyboard} accessible={false}>
      <View style={{ flexGrow: 1 }}>{children}</View>
    </TouchableWithoutFeedback>
  );
}
