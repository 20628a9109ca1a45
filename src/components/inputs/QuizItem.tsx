/*
 * Draws one option as a row with a mark, its text and an optional suffix, and reports its id when
 * pressed. Selection belongs to the caller; the row itself knows only whether it is being pressed.
 * That press acts in two ways: a shared value fades the background, while Pressable's own pressed
 * flag switches the colours of border, text and mark at once.
 */
import { Pressable, StyleSheet, useColorScheme, View } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { useHaptics } from '../sheets/useHaptics';
import { withOpacity } from '../theme/colors';
import { useTheme } from '../theme/useTheme';
import { Display } from '../typography/Display';
import { getQuizItemColors } from './quizItemColors';
import { QuizItemMark } from './QuizItemMark';

type QuizItemProps<Id> = {
  /** The suffix stands at the end of the row. */
  option: { id: Id; value: string; suffix?: string };
  isSelected?: boolean;
  /** A square mark, for options that don't exclude one another. */
  isMultiSelect?: boolean;
  disabled?: boolean;
  /**
   * Set to false, a disabled row keeps its full opacity but still takes no presses.
   */
  shouldShowDisabledState?: boolean;
  /** Without the accent colour: neither right nor wrong. */
  shouldShowNeutralState?: boolean;
  /**
   * Gets the id with the type it was given, number or string.
   */
  onPress?: (id: Id) => void;
};

const PRESS_MS = 100;

/** One option of several: a quiz's answer, a plan to buy. */
export function QuizItem<Id extends number | string>({
  option: { id, value, suffix },
  isSelected = false,
  isMultiSelect = false,
  disabled = false,
  shouldShowDisabledState = true,
  shouldShowNeutralState: isNeutral = false,
  onPress,
}: QuizItemProps<Id>) {
  const theme = useTheme();
  const isDark = useColorScheme() === 'dark';
  const haptics = useHaptics();

  // An empty button colour also falls back to the brand colour, because of the || operator.
  const accent = theme.background.button || theme.background.brand;
  // A tint over a dark background needs more strength to be seen: 0.2 against 0.08.
  const tint = withOpacity(isNeutral ? theme.labels.primary : accent, isDark ? 0.2 : 0.08);
  const restingColor = isSelected ? tint : theme.background.tertiary;
  // Runs from 0 at rest to 1 when fully pressed. Animating it changes the background without
  // drawing the component again.
  const press = useSharedValue(0);
  // At 0.5 the fill is halfway between the resting colour and the accent. A neutral row fades to
  // the accent too; only its selected tint differs.
  const fill = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(press.get(), [0, 1], [restingColor, accent]),
  }));

  // Value and suffix are read as one name: "Yearly" with "Save 20%" becomes "Yearly, Save 20%",
  // and a missing suffix leaves no comma behind.
  return (
    <Pressable
      accessibilityLabel={[value, suffix].filter(Boolean).join(', ')}
      accessibilityRole={isMultiSelect ? 'checkbox' : 'radio'}
      accessibilityState={{ checked: isSelected, disabled }}
      aria-checked={isSelected}
      disabled={disabled}
      onPress={() => onPress?.(id)}
      onPressIn={() => press.set(withTiming(1, { duration: PRESS_MS }))}
      onPressOut={() => {
        press.set(withTiming(0, { duration: PRESS_MS }));
        // Runs whenever the press ends, even if the finger slid away and the option wasn't chosen.
        haptics.light();
      }}
      style={disabled && shouldShowDisabledState && styles.disabled}
    >
      {({ pressed }) => {
        // The mark appears during the press already, before the caller has confirmed the selection
        // through isSelected.
        const look = { theme, accent, isDark, isSelected, isNeutral, isPressed: pressed };
        const colors = getQuizItemColors(look);
        return (
          <Animated.View style={[styles.row, { borderColor: colors.border }, fill]}>
            <QuizItemMark
              accessibilityLabel={`Choose Option ${value}`}
              isMultiSelect={isMultiSelect}
              isMarked={isSelected || pressed}
              {...colors.mark}
            />
            <View style={styles.value}>
              <Display
                type="subhead"
                textAlign="left"
                color={colors.text}
                accessibilityLabel={`Option ${value}`}
              >
                {value}
              </Display>
            </View>
            {suffix ? (
              <Display
                type="subhead"
                color={colors.text}
                accessibilityLabel={`Option ${value} suffix`}
              >
                {suffix}
              </Display>
            ) : null}
          </Animated.View>
        );
      }}
    </Pressable>
  );
}

/**
 * The value takes the free width, which pushes the suffix to the end of the row.
 */
const styles = StyleSheet.create({
  disabled: { opacity: 0.5 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    padding: 16,
    borderWidth: 1,
    borderRadius: 20,
  },
  value: { flex: 1 },
});
