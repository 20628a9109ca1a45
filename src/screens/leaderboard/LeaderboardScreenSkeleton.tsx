/*
 * Draws the outline of the leaderboard page while there is nothing to show: one large block for
 * the member, three small ones in a row for the levels and ten more for the ranking. One local
 * component draws them all, and its defaults suit the small blocks.
 */
import { StyleSheet, View } from 'react-native';

import { Skeleton } from '@/components/skeleton/Skeleton';

export function LeaderboardScreenSkeleton() {
  return (
    <View style={styles.page} testID="leaderboard-skeleton">
      <Placeholder disc={66} lines={[124, 98, 137]} />
      <View style={styles.levels}>
        {Array.from({ length: 3 }, (_, index) => (
          <Placeholder key={index} />
        ))}
      </View>
      {Array.from({ length: 10 }, (_, index) => (
        <Placeholder key={index} />
      ))}
    </View>
  );
}

/**
 * The widths double as React keys, so the numbers within one `lines` array must differ. A radius
 * of 99 is more than half of either disc size (66 or 32), which makes the shape round.
 */
const Placeholder = ({ disc = 32, lines = [56, 115] }: { disc?: number; lines?: number[] }) => (
  <View style={styles.row}>
    <Skeleton.Shape size={disc} borderRadius={99} shouldAddMargin={false} />
    <View style={styles.lines}>
      {lines.map((width) => (
        <Skeleton.Row key={width} width={width} height={11} shouldAddMargin={false} />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { gap: 24, padding: 20, overflow: 'hidden' },
  levels: { flexDirection: 'row', gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  lines: { gap: 6 },
});
