/*
 * Draws one option as a pressable row with a radio mark, its text and, when results show, a
 * percentage over a bar. Whether it is selected follows from comparing its own id with the voted
 * one, so the row keeps no choice itself and changes with its props. A press gives a light haptic
 * and passes the id up; what becomes of the vote is decided by the caller.
 */
import { memo } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';

import { convertPercentageString } from '@/components/progress/percentage';
import { useProgressBarAnimation } from '@/components/progress/useProgressBarAnimation';
import { useHaptics } from '@/components/sheets/useHaptics';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';

type PollItemProps = {
  /** The id of this option. */
  pollId: number;
  text: string;
  /**
   * Counts from 0 to 100, not from 0 to 1: 66.49 is shown as 66%.
   */
  percentage: number;
  /**
   * Null or missing as long as the member has no vote, so that no row is selected.
   */
  votedOptionId?: number | null;
  disabled?: boolean;
  shouldShowResults?: boolean;
  /**
   * The memo compares props by identity, so a new function here draws the row again.
   */
  onPress: (optionId: number) => void;
};

/** One option; the share of its votes fills the row from the left. */
export const PollItem = memo(function PollItem({
  pollId,
  text,
  percentage,
  votedOptionId,
  disabled = false,
  shouldShowResults = true,
  onPress,
}: PollItemProps) {
  const { background, border, labels } = useTheme();
  const haptics = useHaptics();
  // A hook may not be called conditionally, so hidden results are passed on as a flag instead of
  // skipping the call.
  const { width } = useProgressBarAnimation({ percentage, enabled: shouldShowResults });
  const isSelected = votedOptionId === pollId;
  // The text brings its own leading space, so the row's label reads "Celadon 66%". Hidden results
  // leave the bare option text as the label.
  const result = shouldShowResults ? convertPercentageString(percentage) : '';

  const handlePress = () => {
    haptics.light();
    onPress(pollId);
  };

  // The bar comes first and is positioned absolutely, so it lies behind the text and takes no room
  // in the row. Moved below the content, it would cover the words. The row hides its overflow to
  // cut the bar at the round corners.
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={isSelected}
      accessibilityLabel={text + result}
      disabled={disabled}
      onPress={handlePress}
      style={({ pressed }) => [
        styles.row,
        {
          borderColor: isSelected ? labels.primary : border.primary,
          backgroundColor: pressed ? background.secondary : undefined,
        },
      ]}
    >
      <Animated.View style={[styles.bar, { width, backgroundColor: background.tertiary }]} />
      <View style={styles.content}>
        <RadioButton isSelected={isSelected} label={`Choose Option ${text}`} />
        <View style={styles.text}>
          <Display
            type="subhead"
            color={labels.secondary}
            textAlign="left"
            accessibilityLabel={`Option ${text}`}
          >
            {text}
          </Display>
        </View>
      </View>
      {shouldShowResults && (
        <View style={styles.result}>
          <Display
            type="subhead"
            color={labels.secondary}
            accessibilityLabel={`Result Option ${text}`}
          >
            {result}
          </Display>
        </View>
      )}
    </Pressable>
  );
});

/**
 * The mark has no press handler; the row around it takes the touch.
 */
function RadioButton({ isSelected, label }: { isSelected: boolean; label: string }) {
  const { background, grays, labels } = useTheme();
  const colors = isSelected
    ? { borderColor: labels.primary, backgroundColor: labels.primary }
    : { borderColor: grays.tertiary };
  return (
    <View accessibilityLabel={label} style={[styles.ring, colors]}>
      {isSelected && <View style={[styles.dot, { backgroundColor: background.primary }]} />}
    </View>
  );
}

/**
 * The ring and the dot are circles because each radius is half the size, 10 of 20 and 4 of 8, so
 * change them together.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 16,
    borderWidth: 1,
    borderRadius: 20,
    overflow: 'hidden',
  },
  bar: { position: 'absolute', left: 0, top: 0, bottom: 0 },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, gap: 12 },
  text: { flex: 1 },
  result: { paddingRight: 16 },
  ring: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
