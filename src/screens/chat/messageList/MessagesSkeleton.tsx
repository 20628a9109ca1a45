import { StyleSheet, View } from 'react-native';

import { SkeletonRow, SkeletonShape } from '@/components/skeleton/Skeleton';
import { useTheme } from '@/components/theme/useTheme';
import { scale } from '@/components/typography/scale';

const ROWS = Array.from({ length: 12 }, (_, index) => index);

/** Stands in for messages that are loading. */
export function MessagesSkeleton() {
  const { background } = useTheme();
  const side = scale(40);
  return (
    <View
      testID="messages-skeleton"
      style={[styles.block, { backgroundColor: background.primary }]}
    >
      {ROWS.map((row) => (
        <View key={row} style={styles.row}>
          <View style={styles.lines}>
            <SkeletonRow width="100%" height={12} />
            <SkeletonRow width="100%" height={10} />
            <SkeletonRow width="60%" height={10} />
          </View>
          <SkeletonShape size={side} borderRadius={side / 2} shouldAddMargin={false} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { width: '100%', paddingHorizontal: 20 },
  // The messages that come have their pictures on the left.
  row: { flexDirection: 'row-reverse', gap: 12, paddingVertical: 8 },
  lines: { flex: 1 },
});
