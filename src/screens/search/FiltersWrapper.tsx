import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';

type FiltersWrapperProps = { ref?: Ref<ScrollView>; children: ReactNode; paddingTop?: number };

/** A row of pills that scrolls sideways and leaves the keyboard as it is. */
export function FiltersWrapper({ ref, children, paddingTop = 16 }: FiltersWrapperProps) {
  const { background } = useTheme();
  return (
    <ScrollView
      ref={ref}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="always"
      style={{ backgroundColor: background.primary }}
      contentContainerStyle={[styles.row, { paddingTop }]}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: 8, paddingLeft: 20, paddingRight: 56, paddingBottom: 8 },
});
