/*
 * Draws the outline of a radio button or a checkbox and, when marked, a dot or a check inside. It
 * takes no taps and chooses no colours: the row around it supplies both.
 */
import { StyleSheet, View } from 'react-native';

import { CheckIcon } from '../icons/CheckIcon';

type QuizItemMarkProps = {
  accessibilityLabel: string;
  isMultiSelect: boolean;
  isMarked: boolean;
  outline: string;
  fill: string;
  /**
   * Colours the dot or the check, so it has to stand out against the fill.
   */
  sign: string;
};

/** A round mark for one answer, a square one for several. */
export function QuizItemMark({
  accessibilityLabel,
  isMultiSelect,
  isMarked,
  outline,
  fill,
  sign,
}: QuizItemMarkProps) {
  return (
    <View
      accessibilityLabel={accessibilityLabel}
      style={[
        styles.mark,
        isMultiSelect ? styles.square : styles.round,
        { borderColor: outline, backgroundColor: fill },
      ]}
    >
      {isMarked &&
        (isMultiSelect ? (
          <CheckIcon color={sign} size={16} strokeWidth={2.5} />
        ) : (
          <View style={[styles.dot, { backgroundColor: sign }]} />
        ))}
    </View>
  );
}

/**
 * Each radius of a circle is half its side: 10 of 20 and 4 of 8. Change them in pairs.
 */
const styles = StyleSheet.create({
  mark: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
  round: { borderRadius: 10 },
  square: { borderRadius: 4 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
