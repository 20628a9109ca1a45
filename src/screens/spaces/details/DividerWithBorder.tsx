import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';

/** A line from edge to edge between two groups of a page. */
export function DividerWithBorder() {
  const { border } = useTheme();
  return <View style={[styles.line, { backgroundColor: border.primary }]} />;
}

const styles = StyleSheet.create({ line: { width: '100%', height: 1, marginVertical: 12 } });
