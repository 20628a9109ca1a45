import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { column } from '@/components/containers/column';
import { useTheme } from '@/components/theme/useTheme';

type ScrollViewWithFooterProps = {
  children: ReactNode;
  footer: ReactNode;
  /** Between the end of the content and the footer. */
  space: number;
  /** An opaque footer; the content shows through around any other. */
  isFooterFilled?: boolean;
};

/** A page whose buttons stay in reach: the content scrolls beneath them and ends above them. */
export function ScrollViewWithFooter({
  children,
  footer,
  space,
  isFooterFilled = false,
}: ScrollViewWithFooterProps) {
  const { background } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const [footerHeight, setFooterHeight] = useState(0);
  return (
    <View style={[styles.page, { backgroundColor: background.primary }]}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[column, styles.content, { paddingBottom: footerHeight + space }]}
      >
        {children}
      </ScrollView>
      <View
        onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}
        pointerEvents="box-none"
        style={[
          styles.footer,
          { paddingBottom: bottom + 16 },
          isFooterFilled && { backgroundColor: background.primary },
        ]}
      >
        {footer}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, width: '100%' },
  content: { padding: 20, gap: 16 },
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    gap: 12,
    paddingTop: 12,
    paddingHorizontal: 20,
  },
});
