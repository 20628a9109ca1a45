/*
 * Draws a column of placeholder rows, each with a round shape beside three bars, on the theme's
 * primary background. It keeps no state and loads nothing, so whoever renders it decides when it
 * gives way to results.
 */
import { StyleSheet, View } from 'react-native';

import { Skeleton } from '@/components/skeleton/Skeleton';
import { useTheme } from '@/components/theme/useTheme';

/** Stands for results that are on their way. */
export function SearchSkeleton({ rows = 6 }: { rows?: number }) {
  const { background } = useTheme();
  return (
    <View testID="search-skeleton" style={[styles.column, { backgroundColor: background.primary }]}>
      {Array.from({ length: rows }, (_, index) => (
        <View key={index} style={styles.row}>
          <Skeleton.Shape size={24} borderRadius={12} shouldAddMargin={false} />
          <View style={styles.bars}>
            <Skeleton.Row width={100} height={12} shouldAddMargin={false} />
            <Skeleton.Row width="100%" height={12} shouldAddMargin={false} />
            <Skeleton.Row width={200} height={12} shouldAddMargin={false} />
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * The bars share what the shape of 24 and the gap of 12 leave free, so the bar of 100% fills that
 * rest and not the whole row.
 */
const styles = StyleSheet.create({
  column: { width: '100%', gap: 16, paddingVertical: 12, paddingHorizontal: 20 },
  row: { flexDirection: 'row', gap: 12 },
  bars: { flex: 1, gap: 8 },
});
