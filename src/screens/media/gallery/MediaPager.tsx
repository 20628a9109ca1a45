import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Gallery, type GalleryRefType, type VerticalPullOptions } from 'react-native-zoom-toolkit';

import { LoadFailure } from '@/components/containers/LoadFailure';
import type { MediaEntry } from '@/routes/routes';

import { FullScreenVideo } from '../FullScreenVideo';
import { FittedPicture } from './FittedPicture';
import { isVideo } from './isVideo';
import { useInkOnBlack } from './useInkOnBlack';

export type MediaPagerHandle = { goTo: (index: number) => void };

type MediaPagerProps = {
  ref?: Ref<MediaPagerHandle>;
  media: MediaEntry[];
  index: number;
  /** The height of one item; what is higher is fitted in. */
  itemHeight: number;
  onIndexChange: (index: number) => void;
  onTapPicture: () => void;
  onClose: () => void;
};

const KEPT_TO_EACH_SIDE = 2;
/** A drag turns the page by this much of it, or in any length at this speed, in points a second. */
const TURNING_PART = 0.25;
const TURNING_SPEED = 500;
/** Pulled further than this, a picture closes the gallery. */
const CLOSING_PULL = 120;
const CLOSING_SCALE = 0.8;
const SLIDE_MS = 250;

/** Pages sideways through pictures, which can be zoomed, and videos. */
export function MediaPager({
  ref,
  media,
  index,
  itemHeight,
  onIndexChange,
  onTapPicture,
  onClose,
}: MediaPagerProps) {
  const { width } = useWindowDimensions();
  const { secondary } = useInkOnBlack();
  const gallery = useRef<GalleryRefType>(null);
  const scaleAtStart = useRef(1);
  const scroll = useSharedValue(index * width);
  const slide = useSharedValue(0);
  const hasClosed = useRef(false);
  /** The positions of pictures that did not come in. */
  const [failures, setFailures] = useState<number[]>([]);

  /** Where the gallery stands, also while the next page still glides in. */
  const shown = useRef(index);

  // The library counts a page only once it has come to rest, and a finger that comes earlier would
  // turn the same page again. So the page counts at once, and all of them glide in from where they are.
  const goTo = (next: number) => {
    const kept = Math.min(Math.max(next, 0), media.length - 1);
    const distance = kept * width - scroll.get() + slide.get();
    shown.current = kept;
    gallery.current?.setIndex(kept);
    slide.set(distance);
    slide.set(withTiming(0, { duration: SLIDE_MS }));
  };
  useImperativeHandle(ref, () => ({ goTo }));

  /** After a drag that the library takes for no swipe; within a zoomed picture the page stands still. */
  const finishDrag = (velocity: number) => {
    const drawn = scroll.get() / width - shown.current;
    const isFlicked = drawn * velocity < 0 && Math.abs(velocity) > TURNING_SPEED;
    if (isFlicked || Math.abs(drawn) > TURNING_PART) goTo(shown.current + Math.sign(drawn));
  };

  // One gesture may ask for this more than once, and a second step back would close the screen
  // below, too.
  const close = () => {
    if (!hasClosed.current) onClose();
    hasClosed.current = true;
  };
  /** Inside a zoomed picture the finger moves the picture. */
  const closeByPull = () => {
    if (gallery.current?.getState().scale === 1) close();
  };

  const followScroll = (position: number) => {
    'worklet';
    scroll.set(position);
  };
  const followPull = ({ translateY, released }: VerticalPullOptions) => {
    'worklet';
    if (released && Math.abs(translateY) > CLOSING_PULL) scheduleOnRN(closeByPull);
  };
  const slideStyle = useAnimatedStyle(() => ({ transform: [{ translateX: slide.get() }] }));
  const pagesStyle = useAnimatedStyle(() => ({ transform: [{ translateX: -scroll.get() }] }));

  const isPicture = !isVideo(media[index]);
  const isNear = (position: number) => Math.abs(position - index) <= KEPT_TO_EACH_SIDE;
  const videos = media.flatMap((item, position) =>
    isVideo(item) && isNear(position) ? [{ item, position }] : [],
  );

  return (
    <Animated.View testID="gallery" style={[StyleSheet.absoluteFill, slideStyle]}>
      <Gallery
        ref={gallery}
        data={media}
        keyExtractor={(_, position) => String(position)}
        renderItem={(item, position) =>
          isVideo(item) || failures.includes(position) ? (
            <View style={{ width, height: itemHeight }} />
          ) : (
            <FittedPicture
              item={item}
              width={width}
              height={itemHeight}
              onError={() => setFailures((others) => [...others, position])}
            />
          )
        }
        initialIndex={index}
        windowSize={2 * KEPT_TO_EACH_SIDE + 1}
        maxScale={isPicture ? 2 : 1}
        zoomEnabled={isPicture}
        tapOnEdgeToItem={false}
        onIndexChange={(next) => {
          shown.current = next;
          onIndexChange(next);
        }}
        onTap={isPicture ? onTapPicture : undefined}
        onPinchStart={() => (scaleAtStart.current = gallery.current?.getState().scale ?? 1)}
        onPinchEnd={({ scale }) => {
          if (scale * scaleAtStart.current < CLOSING_SCALE) close();
        }}
        onScroll={followScroll}
        // The library reports a quick pull here, one that is slow from the start in
        // `onVerticalPull`, and any other in `onPanEnd`.
        onSwipe={(direction) => {
          if (direction === 'up' || direction === 'down') closeByPull();
          else goTo(shown.current + (direction === 'left' ? 1 : -1));
        }}
        onVerticalPull={followPull}
        onPanEnd={({ translationX, translationY, velocityX }) => {
          const isPull = Math.abs(translationY) > Math.abs(translationX);
          if (isPull && Math.abs(translationY) > CLOSING_PULL) closeByPull();
          else finishDrag(velocityX);
        }}
      />
      {/* Above the surface that takes the gallery's touches, since these have controls of their own. */}
      <Animated.View style={[styles.pages, pagesStyle]} pointerEvents="box-none">
        {videos.map(({ item, position }) => (
          <View key={position} style={[styles.page, { left: position * width, width }]}>
            <FullScreenVideo
              paramsFromProps={{ src: item.uri }}
              paused={position !== index}
              showBottomControls={false}
              useFlex={false}
              inkColor={secondary}
              style={{ height: Math.min(itemHeight, width * VIDEO_HEIGHT) }}
            />
          </View>
        ))}
        {failures.filter(isNear).map((position) => (
          <View key={position} style={[styles.page, { left: position * width, width }]}>
            <LoadFailure
              color={secondary}
              onRetry={() => setFailures(failures.filter((other) => other !== position))}
            />
          </View>
        ))}
      </Animated.View>
    </Animated.View>
  );
}

/** Leaves room above and below to swipe to the next item; a player fits its picture inside. */
const VIDEO_HEIGHT = 1.25;

const styles = StyleSheet.create({
  pages: { position: 'absolute', top: 0, bottom: 0, left: 0 },
  page: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
});
