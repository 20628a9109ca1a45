import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useTheme } from '@/components/theme/useTheme';

const DURATION_MS = 2600;
const HEIGHT = 454;

/** Spread evenly but without a pattern that the eye could follow. */
const pieces = Array.from({ length: 48 }, (_, index) => ({
  id: index,
  angle: index * 2.4,
  reach: 0.35 + ((index * 37) % 65) / 100,
  size: 6 + ((index * 7) % 6),
  turns: 1 + (index % 4),
}));
type Piece = (typeof pieces)[number];

/** Confetti over the page, once. */
export function LevelUpAnimation({ onEnd }: { onEnd: () => void }) {
  const { level } = useTheme();
  const { width } = useWindowDimensions();
  const progress = useSharedValue(0);
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    const tellEnd = () => end();
    progress.set(
      withTiming(1, { duration: DURATION_MS, easing: Easing.linear }, () => {
        'worklet';
        scheduleOnRN(tellEnd);
      }),
    );
  }, [progress]);

  const colors = [level.basic.label, level.mid.label, level.top.label];
  return (
    <View pointerEvents="none" testID="level-up-animation" style={[styles.sky, { width }]}>
      {pieces.map((piece) => (
        <Confetto
          key={piece.id}
          piece={piece}
          color={colors[piece.id % colors.length]!}
          progress={progress}
          width={width}
        />
      ))}
    </View>
  );
}

type ConfettoProps = {
  piece: Piece;
  color: string;
  progress: SharedValue<number>;
  width: number;
};

function Confetto({ piece, color, progress, width }: ConfettoProps) {
  const { angle, reach, size, turns } = piece;
  const style = useAnimatedStyle(() => {
    const time = progress.get();
    // Thrown out fast, then slowed by the air while it falls.
    const flight = 1 - (1 - time) ** 4;
    return {
      opacity: time < 0.7 ? 1 : (1 - time) / 0.3,
      transform: [
        { translateX: Math.cos(angle) * reach * flight * (width / 2) },
        { translateY: Math.sin(angle) * reach * flight * (HEIGHT / 2) + time * time * 160 },
        { rotate: `${turns * time * 360}deg` },
      ],
    };
  });
  return (
    <Animated.View
      style={[styles.piece, { width: size, height: size * 1.6, backgroundColor: color }, style]}
    />
  );
}

const styles = StyleSheet.create({
  sky: { position: 'absolute', top: -32, left: 0, height: HEIGHT, zIndex: 1000 },
  piece: { position: 'absolute', top: '40%', left: '50%', borderRadius: 2 },
});
