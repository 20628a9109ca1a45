/*
 * Gives the plans and their loading placeholder a common frame, and a line to part their content.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';

/** The outline around a plan; `banner` fills its upper edge. */
export function Card({ banner, children }: { banner?: ReactNode; children: ReactNode }) {
  const { border } = useTheme();
  // The banner lies outside the padded content and so reaches the edges; overflow 'hidden' cuts
  // its corners to the card's radius of 20.
  return (
    <View style={[styles.card, { borderColor: border.primary }]}>
      {banner}
      <View style={styles.content}>{children}</View>
    </View>
  );
}

export function Divider() {
  const { border } = useTheme();
  return <View style={[styles.divider, { backgroundColor: border.primary }]} />;
}

const styles = StyleSheet.create({
  card: {
    width: '100%',
    marginBottom: 20,
    borderWidth: 1,
    borderRadius: 20,
    overflow: 'hidden',
  },
  content: { gap: 8, padding: 20 },
  divider: { height: 1, marginVertical: 8 },
});
