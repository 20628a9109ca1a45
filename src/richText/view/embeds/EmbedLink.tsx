/*
 * Draws a pressable card from plain strings: a row with favicon and name, then title, description
 * and cover image. A part whose string is missing or empty is left out along with its space. The
 * card asks for nothing about the link itself; a press hands the address to `openUrl`.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { FlexibleCoverImage } from '@/components/images/FlexibleCoverImage';
import { LazyImage } from '@/components/images/LazyImage';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { scale } from '@/components/typography/scale';
import { useOpenUrl } from '@/data/links/useOpenUrl';

/**
 * An empty string counts as missing, just like undefined, so callers may pass on attributes that
 * turned out empty.
 */
type EmbedLinkProps = {
  url?: string;
  name?: string;
  favicon?: string;
  title?: string;
  description?: string;
  image?: string;
};

/** A card that leads to another page. */
export function EmbedLink({ url, name, favicon, title, description, image }: EmbedLinkProps) {
  const { background, border, labels } = useTheme();
  const { openUrl } = useOpenUrl();
  // `Boolean(...)` keeps an empty string out of the tree: `'' && …` would yield the string itself,
  // and React Native accepts text only inside a text component.
  return (
    <Pressable
      accessibilityRole="link"
      onPress={() => {
        if (url) void openUrl(url);
      }}
      style={({ pressed }) => [
        styles.card,
        {
          borderColor: border.primary,
          backgroundColor: pressed ? background.secondary : undefined,
        },
      ]}
    >
      {Boolean(favicon || name) && (
        <View style={styles.site}>
          {Boolean(favicon) && <LazyImage source={{ uri: favicon }} style={styles.favicon} />}
          {Boolean(name) && (
            <View style={styles.name}>
              <Display type="body-bold" color={labels.primary} textAlign="left" numberOfLines={2}>
                {name}
              </Display>
            </View>
          )}
        </View>
      )}
      {Boolean(title) && (
        <Display
          type="subhead-semibold"
          color={background.brand}
          textAlign="left"
          numberOfLines={2}
        >
          {title}
        </Display>
      )}
      {Boolean(description) && (
        <Display type="subhead" color={labels.secondary} textAlign="left" numberOfLines={4}>
          {description}
        </Display>
      )}
      {Boolean(image) && <FlexibleCoverImage source={{ uri: image }} />}
    </Pressable>
  );
}

/**
 * `name` takes the rest of the row, so a long name wraps beside the favicon instead of running
 * past the edge.
 */
const styles = StyleSheet.create({
  card: { width: '100%', marginVertical: 8, padding: 16, gap: 8, borderWidth: 1, borderRadius: 16 },
  site: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  favicon: { width: scale(18), height: scale(18), borderRadius: 4 },
  name: { flex: 1 },
});
