import { StyleSheet } from 'react-native';
import Animated, { useAnimatedRef } from 'react-native-reanimated';
import Sortable from 'react-native-sortables';

import { Pressable } from '@/components/buttons/Pressable';
import { PlusIcon } from '@/components/icons/PlusIcon';
import { LazyImage } from '@/components/images/LazyImage';
import { useHaptics } from '@/components/sheets/useHaptics';
import { useTheme } from '@/components/theme/useTheme';
import { t } from '@/i18n/translate';

import type { PostImageAsset } from '../images';

export type ImageCropperFooterProps = {
  images: PostImageAsset[];
  /** Called with an image that isn't the selected one. */
  onPressImage: (image: PostImageAsset) => void;
  onPressAddNewImage: () => void;
  onReorderImages: (images: PostImageAsset[]) => void;
};

const SIDE = 64;
const GAP = 8;

/** The images in their order: a tap selects one, a long press picks it up. */
export function ImageCropperFooter({
  images,
  selectedImage,
  onPressImage,
  onPressAddNewImage,
  onReorderImages,
}: ImageCropperFooterProps & { selectedImage: PostImageAsset | undefined }) {
  const { border, grays, labels } = useTheme();
  const haptics = useHaptics();
  const scrollable = useAnimatedRef<Animated.ScrollView>();
  return (
    <Animated.ScrollView
      ref={scrollable}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.row}
    >
      <Sortable.Grid
        data={images}
        keyExtractor={({ uri }) => uri}
        rows={1}
        rowHeight={SIDE}
        columnGap={GAP}
        scrollableRef={scrollable}
        autoScrollDirection="horizontal"
        autoScrollActivationOffset={10}
        overDrag="horizontal"
        inactiveItemOpacity={1}
        showDropIndicator
        dropIndicatorStyle={{ ...styles.landing, backgroundColor: grays.senary }}
        onOrderChange={haptics.selection}
        onDragEnd={({ data }) => onReorderImages(data)}
        renderItem={({ item }) => {
          const isSelected = item.uri === selectedImage?.uri;
          return (
            <Sortable.Touchable
              accessible
              accessibilityRole="button"
              accessibilityLabel={t('controls.image', { position: images.indexOf(item) + 1 })}
              accessibilityState={{ selected: isSelected }}
              aria-pressed={isSelected}
              style={[styles.thumbnail, isSelected && { borderColor: border.secondary }]}
              onTap={() => {
                if (!isSelected) onPressImage(item);
              }}
            >
              <LazyImage source={{ uri: item.uri }} style={styles.picture} />
            </Sortable.Touchable>
          );
        }}
      />
      <Pressable
        accessibilityLabel={t('createPost.addImages')}
        style={[styles.add, { borderColor: border.primary }]}
        onPress={onPressAddNewImage}
      >
        <PlusIcon size={24} color={labels.secondary} />
      </Pressable>
    </Animated.ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  // An image that is picked up grows a little.
  row: { gap: GAP, paddingVertical: 8, paddingHorizontal: 16 },
  thumbnail: {
    width: SIDE,
    height: SIDE,
    padding: 2,
    borderRadius: 8,
    borderWidth: 2,
    borderColor: 'transparent',
  },
  picture: { flex: 1, borderRadius: 6 },
  landing: { borderWidth: 0, borderRadius: 8 },
  add: {
    width: SIDE,
    height: SIDE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 8,
  },
});
