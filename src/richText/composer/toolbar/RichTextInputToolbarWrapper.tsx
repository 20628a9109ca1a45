import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeInDown, FadeOutUp } from 'react-native-reanimated';

/** Holds what stands below the editor. */
export const RichTextInputToolbarWrapper = ({ children }: { children: ReactNode }) => (
  <Animated.View
    entering={FadeInDown.duration(200)}
    exiting={FadeOutUp.duration(200)}
    style={styles.area}
  >
    {children}
  </Animated.View>
);

const styles = StyleSheet.create({ area: { paddingHorizontal: 20 } });
