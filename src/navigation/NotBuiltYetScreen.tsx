import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';

/** Stands in for a screen until its feature lands. */
export function NotBuiltYetScreen() {
  const { background, labels } = useTheme();
  const { name } = useRoute();
  return (
    <View testID="not-built-yet" style={[styles.screen, { backgroundColor: background.primary }]}>
      <Display type="body-bold">Not built yet</Display>
      <Display type="footnote" color={labels.tertiary}>
        {name}
      </Display>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 6 },
});
