/*
 * Shows the pictures of a post as full-width pages with dots below, or a single picture without a
 * list. The measured width sets the size of the pages, and the scroll offset divided by it gives
 * the current page, which feeds both the dots and the gallery. Presses pass through
 * useDoublePress, which tells one tap from two before it calls the gallery, the parent's handler
 * or the double-press handler.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import {
  FlatList,
  Pressable,
  type PressableProps,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';

import { LazyImage } from '@/components/images/LazyImage';
import type { GalleryImage } from '@/data/posts/records';
import type { AppNavigation, MediaEntry } from '@/routes/routes';
import { inWords } from '@/utils/inWords';

import { CarouselDots } from './CarouselDots';

type ImagePostCarouselProps = {
  /** At least one. */
  images: GalleryImage[];
  /** Makes a single tap wait for a second one. */
  onDoublePressImage?: () => void;
  /** Instead of opening the gallery. */
  onPressImage?: () => void;
  /**
   * Insets each picture by 20 on both sides; the page itself stays as wide as the list, as paging
   * needs.
   */
  hasMarginHorizontal?: boolean;
};

/**
 * Used when the first picture has no usable size.
 */
const DEFAULT_HEIGHT = 200;
/**
 * How long a first tap waits for a second, and so also the delay of a single tap where double taps
 * count.
 */
const DOUBLE_TAP_MS = 200;

/** The pictures of an image post, one beside the other, all in the proportions of the first. */
export function ImagePostCarousel({ images, ...props }: ImagePostCarouselProps) {
  // Lists draw their next post with the same component: it starts at its own first picture.
  return <Carousel key={images[0]?.id} images={images} {...props} />;
}

function Carousel({
  images,
  onDoublePressImage,
  onPressImage,
  hasMarginHorizontal = true,
}: ImagePostCarouselProps) {
  const window = useWindowDimensions();
  // 0 until the first layout; the window's width stands in until then.
  const [measuredWidth, setMeasuredWidth] = useState(0);
  // The page nearest to the scroll offset: with a width of 390, an offset of 200 gives
  // Math.round(0.51), so page 1.
  const [page, setPage] = useState(0);
  const openGallery = useOpenGallery(images);
  const press = useDoublePress(onPressImage ?? (() => openGallery(page)), onDoublePressImage);

  const width = measuredWidth || window.width;
  const aspectRatio = getAspectRatio(images[0]);
  // With a width of 390 and a ratio of 1.5 the page is about 246.7 high and the list 242.7, enough
  // for the inset picture of 350 by 233.3.
  const pageHeight = aspectRatio ? (width - 20) / aspectRatio : DEFAULT_HEIGHT;
  const listHeight = pageHeight - 4;
  const hasPages = images.length > 1;

  // The label gives a position, such as 2/3 for the second of three, only if there are several
  // pictures.
  const renderPage = (image: GalleryImage, index: number) => (
    <CarouselPage
      image={image}
      aspectRatio={aspectRatio}
      // Other pictures do what the card around them does, which is a button itself.
      {...(onPressImage
        ? { accessible: false, tabIndex: -1 }
        : {
            accessibilityRole: 'button',
            accessibilityLabel: inWords(
              'carousel image',
              hasPages && `${index + 1}/${images.length}`,
            ),
          })}
      onPress={press}
      style={{ width, height: pageHeight, paddingHorizontal: hasMarginHorizontal ? 20 : 0 }}
    />
  );
  return (
    <View
      style={styles.carousel}
      onLayout={({ nativeEvent }) => {
        const laidOut = nativeEvent.layout.width;
        // A width of 0 is ignored, so the last good one stays; the page index is divided by it.
        if (laidOut) setMeasuredWidth(laidOut);
      }}
    >
      {hasPages ? (
        <>
          <FlatList
            horizontal
            pagingEnabled
            data={images}
            renderItem={({ item, index }) => renderPage(item, index)}
            keyExtractor={({ id }, index) => String(id ?? index)}
            getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
            initialNumToRender={1}
            windowSize={11}
            bounces={false}
            overScrollMode="never"
            showsHorizontalScrollIndicator={false}
            scrollEventThrottle={32}
            onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / width))}
            style={{ height: listHeight }}
          />
          <CarouselDots count={images.length} current={page} />
        </>
      ) : (
        // A list that doesn't scroll would keep a browser from scrolling the feed around it.
        <View style={{ height: listHeight, overflow: 'hidden' }}>{renderPage(images[0]!, 0)}</View>
      )}
    </View>
  );
}

type CarouselPageProps = Omit<PressableProps, 'children'> & {
  image: GalleryImage;
  aspectRatio: number | undefined;
};

/**
 * The remaining props go to the Pressable unchanged. With a ratio the picture sets its own height
 * from its width, and without one it fills the page.
 */
function CarouselPage({ image, aspectRatio, ...pressable }: CarouselPageProps) {
  return (
    <Pressable {...pressable}>
      <LazyImage
        source={{ uri: image.url ?? '' }}
        accessibilityLabel="carousel image"
        style={[styles.picture, aspectRatio ? { aspectRatio } : styles.filling]}
      />
    </Pressable>
  );
}

/**
 * A missing side makes NaN and a height of 0 makes Infinity or NaN; these and a ratio of 0 come
 * back as undefined, which selects the default height.
 */
function getAspectRatio(image: GalleryImage | undefined): number | undefined {
  const ratio = Number(image?.width) / Number(image?.height);
  return Number.isFinite(ratio) && ratio > 0 ? ratio : undefined;
}

function useOpenGallery(images: GalleryImage[]) {
  const navigation = useNavigation<AppNavigation>();
  // Keeps the order of the pictures, so a page index is also the index in the gallery.
  const media = images.map(({ url, filename, image_variants }): MediaEntry => ({
    uri: url,
    type: 'image',
    name: filename,
    thumbnail: image_variants?.thumbnail ?? '',
  }));
  return (index: number) =>
    navigation.navigate('FullScreenModalNavigator', {
      screen: 'ModalMediaGalleryScreen',
      params: { media, index },
    });
}

/** One press waits a moment for the second, if a second one means something. */
function useDoublePress(onPress: () => void, onDoublePress?: () => void) {
  // Undefined means that no tap is waiting, so it has to be reset whenever the timer fires or is
  // cleared.
  const pending = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Without this a waiting tap could still open the gallery after the carousel is gone.
  useEffect(() => () => clearTimeout(pending.current), []);
  return () => {
    // With no second meaning to wait for, the press acts at once.
    if (!onDoublePress) return onPress();
    if (pending.current === undefined) {
      // The callback keeps the `onPress` of the render in which the tap was made, so the gallery
      // opens at the page that was tapped.
      pending.current = setTimeout(() => {
        pending.current = undefined;
        onPress();
      }, DOUBLE_TAP_MS);
      return;
    }
    clearTimeout(pending.current);
    pending.current = undefined;
    onDoublePress();
  };
}

const styles = StyleSheet.create({
  carousel: { width: '100%' },
  picture: { width: '100%', borderRadius: 16 },
  filling: { height: '100%' },
});
