/*
 * Draws the placeholder of a poll that is still loading: a half-wide bar for the title and three
 * full ones for options. Its frame has the border, radius, padding and gap of the card that
 * follows it.
 */
import { StyleSheet, View } from 'react-native';

import { Skeleton } from '@/components/skeleton/Skeleton';
import { useTheme } from '@/components/theme/useTheme';

/**
 * The names serve as React keys, and their number sets how many bars are drawn.
 */
const OPTION_ROWS = ['first', 'second', 'third'];

export function PollsSkeleton() {
  const { border } = useTheme();
  return (
    <View testID="polls-skeleton" style={[styles.frame, { borderColor: border.primary }]}>
      <Skeleton.Row width="50%" height={24} shouldAddMargin={false} />
      {OPTION_ROWS.map((row) => (
        <Skeleton.Row
          key={row}
          width="100%"
          height={54}
          borderRadius={12}
          shouldAddMargin={false}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%', marginTop: 16, padding: 16, gap: 16, borderWidth: 1, borderRadius: 8 },
});
