import { StyleSheet, View } from 'react-native';

import { type EmojiSource, SpaceEmoji } from '@/components/images/SpaceEmoji';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';

type PlaceLineProps = {
  name?: string | null;
  space?: EmojiSource | null;
  accessibilityLabel?: string;
};

/** Where the record stands. */
export function PlaceLine({ name, space, accessibilityLabel }: PlaceLineProps) {
  const { labels } = useTheme();
  return (
    <View style={styles.row}>
      {space && <SpaceEmoji source={space} />}
      <View style={styles.name}>
        <Display
          type="footnote-semibold"
          color={labels.secondary}
          textAlign="left"
          numberOfLines={1}
          ellipsizeMode="tail"
          accessibilityLabel={accessibilityLabel ?? name ?? undefined}
        >
          {name}
        </Display>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flex: 1 },
});
