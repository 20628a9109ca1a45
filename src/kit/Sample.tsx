import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Display } from '@/components/typography/Display';

type SampleProps = { name: string; children: ReactNode; isRow?: boolean };

/** A few variants of a component under a caption. */
export function Sample({ name, children, isRow = false }: SampleProps) {
  return (
    <View style={styles.sample}>
      <Display type="caption" textAlign="left">
        {name}
      </Display>
      <View style={isRow ? styles.row : styles.column}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  sample: { gap: 8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  column: { gap: 12 },
});
