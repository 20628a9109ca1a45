import { StyleSheet, View } from 'react-native';

import { Skeleton } from '@/components/skeleton/Skeleton';
import { useTheme } from '@/components/theme/useTheme';

const CARDS = [0, 1, 2, 3, 4];

/** Two bars a card, in two columns whose edges don't meet. */
export function GifBrowserSkeleton() {
  const { background } = useTheme();
  return (
    <View style={[styles.row, { backgroundColor: background.secondary }]}>
      <View style={styles.column}>
        {CARDS.map((card) => (
          <View key={card}>
            <Skeleton.Row width="100%" height={120} />
            <Skeleton.Row width="100%" height={100} />
          </View>
        ))}
      </View>
      <View style={styles.column}>
        {CARDS.map((card) => (
          <View key={card}>
            <Skeleton.Row width="90%" height={100} />
            <Skeleton.Row width="90%" height={120} />
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', gap: 8, paddingHorizontal: 20, overflow: 'hidden' },
  column: { flex: 1 },
});
