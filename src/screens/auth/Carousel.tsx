import { type Ref, useImperativeHandle, useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
} from 'react-native';

import { LazyImage } from '@/components/images/LazyImage';

export type CarouselHandle = {
  /** Slides to the next page; during a slide nothing more happens. */
  next: () => void;
};

type CarouselProps = {
  ref?: Ref<CarouselHandle>;
  pictures: (string | undefined)[];
  currentIndex: number;
  /** Called once a page has come to rest. */
  onPageChange: (index: number) => void;
};

/** Pictures as wide as the window, one beside the other. */
export function Carousel({ ref, pictures, currentIndex, onPageChange }: CarouselProps) {
  const { width } = useWindowDimensions();
  const scrollView = useRef<ScrollView>(null);

  useImperativeHandle(ref, () => ({
    next: () => scrollView.current?.scrollTo({ x: (currentIndex + 1) * width }),
  }));

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { x } = nativeEvent.contentOffset;
    const index = Math.round(x / width);
    const isAtRest = Math.abs(x - index * width) < 1;
    if (isAtRest && index !== currentIndex) onPageChange(index);
  };

  return (
    <ScrollView
      ref={scrollView}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      onScroll={follow}
      onMomentumScrollEnd={follow}
      scrollEventThrottle={16}
    >
      {pictures.map((uri, index) => (
        <LazyImage key={index} source={{ uri }} style={[styles.picture, { width }]} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ picture: { height: '100%' } });
