import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Pressable } from '@/components/buttons/Pressable';
import { List } from '@/components/lists/List';
import { ImageRenderer } from '@/richText/view/ImageRenderer';
import { VideoPreviewRendererWithBottomSheet } from '@/richText/view/VideoPreviewRendererWithBottomSheet';
import type { MediaEntry, ModalScreenProps } from '@/routes/routes';
import { DoneButton } from '@/screens/shared/header/DoneButton';

import { HEADER_HEIGHT } from './gallery/GalleryHeader';
import { isVideo } from './gallery/isVideo';
import { useDarkSystemBars } from './gallery/useDarkSystemBars';
import { useInkOnBlack } from './gallery/useInkOnBlack';

/** All pictures and videos side by side; each opens the gallery. */
export function MediaGridScreen({ route, navigation }: ModalScreenProps<'ModalMediaGridScreen'>) {
  const { media } = route.params;
  const { top } = useSafeAreaInsets();
  const ink = useInkOnBlack();
  useDarkSystemBars();
  return (
    <View style={styles.screen}>
      <List
        data={media}
        numColumns={2}
        keyExtractor={(_, index) => String(index)}
        ListHeaderComponent={
          <View style={[styles.header, { height: top + HEADER_HEIGHT, paddingTop: top }]}>
            <DoneButton color={ink.secondary} onPress={() => navigation.goBack()} />
          </View>
        }
        renderItem={({ item, index }) => (
          <Pressable
            accessibilityLabel={item.name}
            accessibilityRole="button"
            style={[styles.tile, index % 2 === 0 ? styles.left : styles.right]}
            onPress={() => navigation.push('ModalMediaGalleryScreen', { media, index })}
          >
            <Tile item={item} />
          </Pressable>
        )}
        contentContainerStyle={styles.content}
      />
    </View>
  );
}

/** The cell around it takes the taps. */
function Tile({ item }: { item: MediaEntry }) {
  const { uri, thumbnail = '' } = item;
  return isVideo(item) ? (
    <VideoPreviewRendererWithBottomSheet
      tnode={{ attributes: { src: uri, thumbnail, disabled: 'true' } }}
    />
  ) : (
    <ImageRenderer tnode={{ attributes: { src: thumbnail || uri, disabled: 'true' } }} />
  );
}

const GAP = 16;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'black' },
  content: { paddingHorizontal: 20 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  tile: { marginBottom: GAP },
  left: { marginEnd: GAP / 2 },
  right: { marginStart: GAP / 2 },
});
