import { StyleSheet, View } from 'react-native';

import { LazyImage } from '@/components/images/LazyImage';
import { Display } from '@/components/typography/Display';
import type { BookmarkedPost } from '@/data/bookmarks/records';

type Gallery = NonNullable<BookmarkedPost['gallery']>;

const MAX_SHOWN = 4;

/** The first pictures of an image post; the last one counts those that it stands for. */
export function ImagePostGallery({ gallery }: { gallery: Gallery }) {
  const hasMore = gallery.length > MAX_SHOWN;
  return (
    <View style={styles.row}>
      {gallery.slice(0, MAX_SHOWN).map(({ id, url }, index) => (
        <View key={id} style={styles.picture}>
          <LazyImage source={{ uri: url }} contentFit="cover" style={StyleSheet.absoluteFill} />
          {hasMore && index === MAX_SHOWN - 1 && (
            <View style={[StyleSheet.absoluteFill, styles.cover]}>
              <Display type="subhead-semibold" color="white">
                {`+${gallery.length - MAX_SHOWN + 1}`}
              </Display>
            </View>
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  picture: { flex: 1, aspectRatio: 1, borderRadius: 16, overflow: 'hidden' },
  cover: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});
