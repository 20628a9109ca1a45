import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { lightTheme } from '@/components/theme/theme';
import { ThemeProvider } from '@/components/theme/useTheme';
import type { Length } from '@/data/customPages/records';
import { parsePixelValue } from '@/data/customPages/typedValues';

/** A length that says nothing counts as none. */
export const toPoints = (length: unknown) => parsePixelValue(length) || 0;

type BlockFrameProps = {
  marginLeftAndRight?: Length;
  marginTopAndBottom?: Length;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
  testID: string;
  children: ReactNode;
};

/** Administrators choose their colours on a white page, so the block keeps it in the dark, too. */
export function BlockFrame({
  marginLeftAndRight,
  marginTopAndBottom,
  backgroundColor = 'transparent',
  style,
  testID,
  children,
}: BlockFrameProps) {
  const space = {
    paddingHorizontal: toPoints(marginLeftAndRight),
    paddingVertical: toPoints(marginTopAndBottom),
  };
  return (
    <View style={styles.backing}>
      <View testID={testID} style={[space, { backgroundColor }, style]}>
        <ThemeProvider theme={lightTheme}>{children}</ThemeProvider>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ backing: { backgroundColor: '#fff' } });
