import { Pressable, StyleSheet } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';

/** The space of a post; it leads there. */
export function SpaceName({ name, onPress }: { name: string | undefined; onPress: () => void }) {
  const { labels } = useTheme();
  return (
    <Pressable accessibilityRole="link" hitSlop={12} onPress={onPress} style={styles.name}>
      <Display type="footnote-semibold" color={labels.tertiary} textAlign="left">
        {name}
      </Display>
    </Pressable>
  );
}

const styles = StyleSheet.create({ name: { alignSelf: 'flex-start' } });
