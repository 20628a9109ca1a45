import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

import { Pressable } from '@/components/buttons/Pressable';
import { ChevronLeft } from '@/components/icons/ChevronLeft';
import { ChevronRight } from '@/components/icons/ChevronRight';
import { t } from '@/i18n/translate';

type GalleryArrowsProps = {
  hasPrevious: boolean;
  hasNext: boolean;
  isAnimated: boolean;
  /** 1 for the next item, -1 for the one before. */
  onStep: (step: 1 | -1) => void;
};

const SIDE = 44;

export function GalleryArrows({ hasPrevious, hasNext, isAnimated, onStep }: GalleryArrowsProps) {
  const { height } = useWindowDimensions();
  const frame = [styles.arrow, { top: height / 2 - SIDE }];
  const entering = isAnimated ? FadeIn.duration(250) : undefined;
  const exiting = FadeOut.duration(250);
  return (
    <>
      {hasPrevious && (
        <Animated.View entering={entering} exiting={exiting} style={[frame, { start: 16 }]}>
          <Pressable
            accessibilityLabel={t('controls.previous')}
            style={styles.press}
            onPress={() => onStep(-1)}
          >
            <ChevronLeft size={24} color="white" />
          </Pressable>
        </Animated.View>
      )}
      {hasNext && (
        <Animated.View entering={entering} exiting={exiting} style={[frame, { end: 16 }]}>
          <Pressable
            accessibilityLabel={t('controls.next')}
            style={styles.press}
            onPress={() => onStep(1)}
          >
            <ChevronRight size={24} color="white" />
          </Pressable>
        </Animated.View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  arrow: {
    position: 'absolute',
    width: SIDE,
    height: SIDE,
    borderRadius: SIDE / 2,
    overflow: 'hidden',
    backgroundColor: '#191b1f',
  },
  press: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
