import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  RoundedButton,
  RoundedButtonSizes,
  RoundedButtonVariants,
} from '@/components/buttons/RoundedButton';
import { column } from '@/components/containers/column';
import { ProgressBar } from '@/components/progress/ProgressBar';
import { useTheme } from '@/components/theme/useTheme';
import { BarTexts } from '@/components/typography/textGrowth';
import { t } from '@/i18n/translate';

import { FADE_MS } from './useFade';

type QuestionFooterProps = {
  /** Of the question, from 1. */
  number: number;
  count: number;
  isAnswered: boolean;
  isDisabled: boolean;
  isLoading: boolean;
  onPressPrevious: () => void;
  onPressPrimary: () => void;
};

/** How far the quiz has come, and the buttons that lead through it. */
export function QuestionFooter({
  number,
  count,
  isAnswered,
  isDisabled,
  isLoading,
  onPressPrevious,
  onPressPrimary,
}: QuestionFooterProps) {
  const { background } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const isFirst = number === 1;
  const { primaryStyle, previousStyle, setRowWidth } = useButtonMotion(isFirst);
  const primaryTitle = t(isAnswered ? 'course.quiz.next' : 'course.quiz.submit');

  return (
    <View
      style={[styles.footer, { backgroundColor: background.primary, paddingBottom: bottom + 16 }]}
    >
      <View style={styles.column}>
        <ProgressBar
          itemId="questions"
          progress={(number / count) * 100}
          progressText={`${number} / ${count}`}
          height={4}
          animationDuration={FADE_MS}
          color={background.button || background.brand}
        />
        <View
          style={styles.buttons}
          onLayout={({ nativeEvent }) => setRowWidth(nativeEvent.layout.width)}
        >
          {/* Half a narrow screen has no room for the largest words. */}
          <BarTexts>
            {!isFirst && (
              <Animated.View style={previousStyle}>
                <RoundedButton
                  title={t('course.quiz.previous')}
                  accessibilityLabel={t('course.quiz.previous')}
                  size={RoundedButtonSizes.large}
                  variant={RoundedButtonVariants.secondary}
                  isDisabled={isLoading}
                  onPress={onPressPrevious}
                  style={styles.button}
                />
              </Animated.View>
            )}
            <Animated.View style={primaryStyle}>
              <RoundedButton
                title={primaryTitle}
                accessibilityLabel={primaryTitle}
                size={RoundedButtonSizes.large}
                isDisabled={isDisabled}
                isLoading={isLoading}
                onPress={onPressPrimary}
                style={styles.button}
              />
            </Animated.View>
          </BarTexts>
        </View>
      </View>
    </View>
  );
}

/** The main button has the row to itself until there is a way back. */
function useButtonMotion(isFirst: boolean) {
  const [rowWidth, setRowWidth] = useState(0);
  const half = rowWidth / 2 - GAP / 2;
  const width = useSharedValue(0);
  const previousOpacity = useSharedValue(0);

  useEffect(() => {
    const duration = FADE_MS;
    width.set(withTiming(isFirst ? rowWidth : half, { duration }));
    previousOpacity.set(isFirst ? 0 : withDelay(duration, withTiming(1, { duration })));
  }, [isFirst, rowWidth, half, width, previousOpacity]);

  return {
    setRowWidth,
    primaryStyle: useAnimatedStyle(() => ({ width: width.get() })),
    previousStyle: useAnimatedStyle(() => ({ width: half, opacity: previousOpacity.get() })),
  };
}

const GAP = 16;

const styles = StyleSheet.create({
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingTop: 12,
  },
  column: { ...column, gap: 16, paddingHorizontal: 20 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: GAP },
  button: { width: '100%', maxWidth: '100%', paddingHorizontal: 12 },
});
