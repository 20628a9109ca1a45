import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Display } from '@/components/typography/Display';
import { inWords } from '@/utils/inWords';

type BarButtonProps = {
  /** Screen readers hear the count after it. */
  accessibilityLabel: string;
  testID: string;
  onPress: () => void;
  /** The icon. */
  children: ReactNode;
  /** Beside the icon, unless it is 0. */
  count?: number;
  color?: string;
  isBold?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A button under a post. Kept cheap, as every row of a feed has two. */
export const BarButton = ({
  accessibilityLabel,
  children,
  count = 0,
  color,
  isBold = false,
  style,
  ...button
}: BarButtonProps) => (
  <Pressable
    {...button}
    accessibilityLabel={inWords(accessibilityLabel, count > 0 && count)}
    accessibilityRole="button"
    hitSlop={15}
    style={({ pressed }) => [styles.button, style, pressed && styles.pressed]}
  >
    {children}
    {count > 0 && (
      <Display type={isBold ? 'footnote-medium' : 'footnote'} color={color}>
        {count}
      </Display>
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 20 },
  pressed: { opacity: 0.6 },
});
