/*
 * Draws a member tag as a row of emoji, picture and name, leaving out the parts the tag does not
 * have. The tag sheet uses it inside its picker rows.
 */
import { StyleSheet, useColorScheme, View } from 'react-native';

import { LazyImage } from '@/components/images/LazyImage';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import type { CommunityMemberTag } from '@/data/session/records';

/** A tag in a line of text; only those that are labels show their name. */
export function ContextMemberTag({ tag }: { tag: CommunityMemberTag }) {
  const { labels } = useTheme();
  const isDark = useColorScheme() === 'dark';
  // The dark picture is used only in dark mode and only if the tag has one. A dark screen with
  // just custom_emoji_url set falls back to that, and a light screen skips the dark one even when
  // it exists.
  const picture = (isDark && tag.custom_emoji_dark_url) || tag.custom_emoji_url;
  // Emoji and picture are tested apart from each other, so a tag with both shows both.
  return (
    <View style={styles.row}>
      {tag.emoji ? <Display>{tag.emoji}</Display> : null}
      {picture ? (
        <View accessibilityRole="image" accessibilityLabel={`${tag.name} emoji`}>
          <LazyImage
            source={{ uri: picture }}
            contentFit="contain"
            placeholder={null}
            style={styles.picture}
          />
        </View>
      ) : null}
      {tag.display_format === 'label' && (
        <Display textAlign="left" color={labels.primary}>
          {tag.name}
        </Display>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  picture: { width: 18, height: 18, backgroundColor: 'transparent' },
});
