import PlatformSlider from '@react-native-community/slider';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { t } from '@/i18n/translate';

type SliderProps = {
  value: number;
  maximumValue: number;
  onSlidingComplete: (value: number) => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * A seek bar without a thumb. The system's slider lies over it unseen and takes the touches: the
 * look of its track cannot be set.
 */
export function Slider({
  value,
  maximumValue,
  onSlidingComplete,
  containerStyle = styles.alone,
}: SliderProps) {
  const { grays, labels } = useTheme();
  const [heldValue, setHeldValue] = useState<number>();
  const shownValue = heldValue ?? value;
  const part = maximumValue > 0 ? Math.min(1, shownValue / maximumValue) : 0;
  return (
    <View style={[styles.track, { backgroundColor: grays.quaternary }, containerStyle]}>
      <View style={[styles.track, { width: `${part * 100}%`, backgroundColor: labels.primary }]} />
      <PlatformSlider
        accessibilityLabel={t('controls.playbackPosition')}
        aria-valuemin={0}
        aria-valuemax={Math.round(maximumValue)}
        aria-valuenow={Math.round(shownValue)}
        minimumValue={0}
        // The system's slider refuses an empty range.
        maximumValue={maximumValue || 1}
        value={shownValue}
        tapToSeek
        minimumTrackTintColor="transparent"
        maximumTrackTintColor="transparent"
        thumbTintColor="transparent"
        onValueChange={setHeldValue}
        onSlidingComplete={(chosen) => {
          setHeldValue(undefined);
          onSlidingComplete(chosen);
        }}
        style={styles.touchArea}
      />
    </View>
  );
}

const HEIGHT = 6;
const TOUCH_HEIGHT = 40;
/** The system keeps half a thumb free at both ends. */
const THUMB_INSET = 12;

const styles = StyleSheet.create({
  track: { height: HEIGHT, borderRadius: HEIGHT / 2 },
  alone: { marginVertical: 12 },
  touchArea: {
    position: 'absolute',
    top: (HEIGHT - TOUCH_HEIGHT) / 2,
    left: -THUMB_INSET,
    right: -THUMB_INSET,
    height: TOUCH_HEIGHT,
  },
});
