import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { showToast } from '@/device/toast/showToast';

type WhyDisabledProps = {
  /** Absent when nobody would wonder. */
  reason: string | false | undefined;
  style?: StyleProp<ViewStyle>;
  /** The button. */
  children: ReactNode;
};

/** Answers a press on a disabled button: whoever takes the text for sent would leave. */
export function WhyDisabled({ reason, style, children }: WhyDisabledProps) {
  return (
    <View style={style}>
      {children}
      {/* Above it: a browser keeps presses on a disabled button to itself. */}
      {reason && (
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPress={() => showToast(reason)}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}
