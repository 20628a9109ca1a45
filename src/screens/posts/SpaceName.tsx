/*
 * Shows the name of a post's space as a link and hands the space's id to `onPress`, leaving the
 * navigation to the parent.
 */
import { Pressable, StyleSheet } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import type { Post } from '@/data/posts/records';

type SpaceNameProps = {
  space: Post['space'] | undefined;
  onPress: (spaceId: number) => void;
};

/** The space of a post; it leads there. */
export function SpaceName({ space, onPress }: SpaceNameProps) {
  const { labels } = useTheme();
  // A post without a space takes up no room here.
  if (!space) return null;
  return (
    <Pressable
      accessibilityRole="link"
      hitSlop={12}
      onPress={() => onPress(space.id)}
      style={styles.name}
    >
      <Display type="footnote-semibold" color={labels.tertiary} textAlign="left">
        {space.name}
      </Display>
    </Pressable>
  );
}

/**
 * Keeps the link as wide as the name, so the rest of the row isn't pressable.
 */
const styles = StyleSheet.create({ name: { alignSelf: 'flex-start' } });
