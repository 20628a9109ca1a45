/*
 * Draws a rounded chip with text and optional icons, used as a button that may be chosen. Whether
 * it is chosen decides the fill, the border and which text colour is handed to getPillTextColor.
 * With an action of its own on the right icon, the chip splits into two sibling buttons inside a
 * frame that screen readers skip; otherwise the frame itself is the button.
 */
import type { ReactElement } from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  useColorScheme,
  type ViewStyle,
} from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';

import { useTheme } from '@/components/theme/useTheme';

import { Display } from '../typography/Display';
import { getPillTextColor } from './pillTextColor';

type PillProps = Omit<PressableProps, 'children' | 'style' | 'onPress' | 'onLongPress'> & {
  text?: string;
  isActive?: boolean;
  activeColor?: string;
  inactiveColor?: string;
  activeTextColor?: string;
  inactiveTextColor?: string;
  /**
   * When false, neither border is drawn, so the fill and the text alone tell a chosen pill from
   * the others.
   */
  useBorders?: boolean;
  iconLeft?: ReactElement;
  iconRight?: ReactElement;
  onPress?: () => void;
  onLongPress?: () => void;
  /** Without it a tap on the right icon is a tap on the pill. */
  onIconRightPress?: () => void;
  /**
   * Read only when the right icon has its own action.
   */
  iconRightLabel?: string;
  marginRight?: number;
  /**
   * Serves as both the spoken label and the test ID; when empty, both are left unset.
   */
  accessibilityIdentifier?: string;
  style?: StyleProp<ViewStyle>;
};

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);
/**
 * Moves the pill with a spring when its place or size changes, for instance after a neighbour's
 * text grows.
 */
const moveSoftly = LinearTransition.springify();

/** Tabs with a name of their own for screen readers; other pills are named by their caller. */
const selfNamedTexts = ['Upcoming', 'Past'];

export function Pill({
  text = '',
  isActive = false,
  activeColor = 'transparent',
  inactiveColor = 'transparent',
  activeTextColor,
  inactiveTextColor,
  useBorders = true,
  iconLeft,
  iconRight,
  onPress,
  onLongPress,
  onIconRightPress,
  iconRightLabel,
  marginRight = 0,
  accessibilityIdentifier = '',
  style,
  ...containerProps
}: PillProps) {
  const theme = useTheme();
  const isSystemDark = useColorScheme() === 'dark';
  const fill = isActive ? activeColor : inactiveColor;
  // Gets the fill as well as the caller's colour for the current state, which may be undefined.
  const textColor = getPillTextColor({
    theme,
    isSystemDark,
    isActive,
    fill,
    textColor: isActive ? activeTextColor : inactiveTextColor,
  });
  const border = isActive
    ? { borderWidth: 2, borderColor: theme.labels.secondary }
    : { borderWidth: 1, borderColor: theme.border.primary };

  // Drops the press event, since callers are promised a call without arguments.
  const press = () => onPress?.();
  // Describes whichever element acts as the button: the frame, or the one that fills it. The
  // caller's remaining props come last, so a label, role or testID among them wins.
  const button = {
    accessibilityLabel: accessibilityIdentifier || undefined,
    accessibilityRole: 'button',
    // The phone's word for a chosen button, and the browser's.
    accessibilityState: { selected: isActive },
    'aria-pressed': isActive,
    testID: accessibilityIdentifier || undefined,
    ...containerProps,
  } as const;

  // The filling button is drawn first and lies under the text and icons. A tap on the text
  // therefore goes to the frame, not to that button, which is why both carry the same press. The
  // text is hidden from browsers' screen readers in this case, because the filling button already
  // speaks for the pill.
  return (
    <AnimatedPressable
      {...(onIconRightPress ? { accessible: false, tabIndex: -1 as const } : button)}
      hitSlop={{ top: 5, bottom: 5 }}
      layout={moveSoftly}
      onLongPress={onLongPress && (() => onLongPress())}
      onPress={press}
      style={[styles.chip, { marginRight, backgroundColor: fill }, useBorders && border, style]}
    >
      {/* As on a card, no button stands in another. */}
      {onIconRightPress && (
        <Pressable {...button} onPress={press} style={StyleSheet.absoluteFill} />
      )}
      {iconLeft}
      <Display
        type="subhead-semibold"
        color={textColor}
        aria-hidden={Boolean(onIconRightPress)}
        accessibilityLabel={selfNamedTexts.includes(text) ? text : accessibilityIdentifier}
      >
        {text}
      </Display>
      {onIconRightPress ? (
        <Pressable
          accessibilityLabel={iconRightLabel}
          accessibilityRole="button"
          hitSlop={14}
          onPress={() => onIconRightPress()}
        >
          {iconRight}
        </Pressable>
      ) : (
        iconRight
      )}
    </AnimatedPressable>
  );
}

/**
 * The radius exceeds half the height of a one-line pill, which makes its ends fully round.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 20,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 99,
  },
});
