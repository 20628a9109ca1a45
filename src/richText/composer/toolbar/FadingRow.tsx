import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

/** One of several rows that take turns in the same place. */
export const FadingRow = ({ children }: { children: ReactNode }) => (
  <Animated.View entering={FadeIn.duration(200)} exiting={FadeOut.duration(200)} style={styles.row}>
    {children}
  </Animated.View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
