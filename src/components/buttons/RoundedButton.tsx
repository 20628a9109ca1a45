/*
 * Draws a rounded themed button that keeps its size while loading, since the content stays laid
 * out and the spinner lies over it. Fill and content colours come from roundedButtonColors,
 * padding and text style from the size table here. Touch props, style builder and content are
 * prepared first and then handed to one of two touch components: TouchableOpacity dims the button
 * when pressed, Pressable swaps its fill.
 */
import type { ComponentType, ReactElement, ReactNode } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

import { useTheme } from '@/components/theme/useTheme';

import type { DisplayType } from '../typography/displayStyles';
import type { HeadlineType } from '../typography/Headline';
import { scale } from '../typography/scale';
import { ButtonLabel } from './ButtonLabel';
import { capitalizeFirstLetter } from './capitalizeFirstLetter';
import {
  getBackgroundColor,
  getPressedBackgroundColor,
  getTextColor,
  RoundedButtonVariants,
} from './roundedButtonColors';
import { Spinner } from './Spinner';

export { RoundedButtonVariants };

export enum RoundedButtonSizes {
  large,
  medium,
  small,
}

export type RoundedButtonProps = {
  title?: string;
  /** Show the title in sentence case. */
  shouldCapitalizeTitle?: boolean;
  size?: RoundedButtonSizes;
  variant?: RoundedButtonVariants;
  onPress?: () => void;
  isDisabled?: boolean;
  /** A spinner covers the content, and presses are ignored. */
  isLoading?: boolean;
  /** When false the button is as wide as its content, in the centre of its parent. */
  isFullWidth?: boolean;
  /** The fill of the primary variant. */
  backgroundColor?: string;
  /**
   * Used for the icon, its ring and the spinner too, and faded like the theme's own label colours
   * when disabled.
   */
  labelColor?: string;
  /**
   * A component and not an element, so that it can be given the content colour. `iconRight` is a
   * finished element and brings its own.
   */
  icon?: ComponentType<{ color?: string; size?: number }>;
  iconMarginRight?: number;
  hasRoundedBorderIcon?: boolean;
  iconRight?: ReactElement;
  /**
   * Matters only for the large size, the one without a `displayType`.
   */
  headlineType?: HeadlineType;
  /**
   * Drops the horizontal padding of the size; the vertical one stays.
   */
  noPadding?: boolean;
  /**
   * Lies on the row inside the button, so it adds to the padding of the size and is kept with
   * `noPadding`.
   */
  paddingHorizontal?: number;
  /** Dim the whole button under the finger in place of colouring its fill. */
  useGestureHandler?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Read in place of the title; an empty string falls back to the title.
   */
  accessibilityLabel?: string;
  testID?: string;
  /** Takes the place of the label. */
  children?: ReactNode;
};

type SizeLook = {
  padding: ViewStyle;
  displayType?: DisplayType;
  /** What the drawn button lacks of a comfortable touch area, above and below it. */
  hitSlop: number;
};

/**
 * The paddings are scaled once, when this module loads, and not at each render. The hit slops are
 * used unscaled.
 */
const sizes: Record<RoundedButtonSizes, SizeLook> = {
  [RoundedButtonSizes.large]: {
    padding: { paddingVertical: scale(15), paddingHorizontal: scale(48) },
    hitSlop: 0,
  },
  [RoundedButtonSizes.medium]: {
    padding: { paddingVertical: scale(8), paddingHorizontal: scale(12) },
    displayType: 'subhead-semibold',
    hitSlop: 5,
  },
  [RoundedButtonSizes.small]: {
    padding: { paddingVertical: scale(6), paddingHorizontal: scale(12) },
    displayType: 'footnote-semibold',
    hitSlop: 9,
  },
};

export function RoundedButton({
  title = '',
  shouldCapitalizeTitle = true,
  size = RoundedButtonSizes.medium,
  variant = RoundedButtonVariants.primary,
  onPress,
  isDisabled = false,
  isLoading = false,
  isFullWidth = true,
  backgroundColor,
  labelColor,
  icon: Icon,
  iconMarginRight = 12,
  hasRoundedBorderIcon = false,
  iconRight,
  headlineType = 'bold',
  noPadding = false,
  paddingHorizontal = 0,
  useGestureHandler = false,
  style,
  accessibilityLabel,
  testID,
  children,
}: RoundedButtonProps) {
  const theme = useTheme();
  // Loading is not part of the look: a loading button is disabled for touch but keeps its full
  // colours. The caller's fill goes in for the label as well, which is chosen to stand out from
  // it.
  const look = { theme, variant, isDisabled, backgroundColor };
  const fill = getBackgroundColor(look);
  const contentColor = getTextColor({ ...look, labelColor });
  const shownTitle = shouldCapitalizeTitle ? capitalizeFirstLetter(title) : title;
  const { padding, displayType, hitSlop } = sizes[size];

  const touchProps = {
    accessibilityLabel: accessibilityLabel || shownTitle || undefined,
    accessibilityRole: 'button' as const,
    'aria-busy': isLoading,
    disabled: isDisabled || isLoading,
    hitSlop: { top: hitSlop, bottom: hitSlop },
    // Drops the press event, so that a callback with an optional first parameter is not handed it
    // by mistake.
    onPress: () => onPress?.(),
    testID,
    'sentry-label': accessibilityLabel || 'Button',
  };
  // A function, as Pressable needs the style again with the pressed fill. Its parameter hides the
  // prop of the same name: here it is the final colour, already faded or pressed. Order counts:
  // `noPadding` has to follow `padding`, and the caller's `style` overrides everything before it,
  // the fill included.
  const buttonStyle = (backgroundColor: string) => [
    styles.button,
    padding,
    noPadding && styles.noPadding,
    { backgroundColor },
    isFullWidth ? styles.fullWidth : styles.ownWidth,
    style,
  ];

  const content = (
    <>
      <View
        style={[styles.content, { paddingHorizontal }, isLoading && styles.hidden]}
        testID={isLoading ? 'loading-content' : undefined}
      >
        {Icon && (
          <View
            style={[
              { marginRight: scale(iconMarginRight) },
              hasRoundedBorderIcon && [styles.iconRing, { borderColor: contentColor }],
            ]}
            testID="icon-wrapper"
          >
            <Icon color={contentColor} size={16} />
          </View>
        )}
        {children ?? (
          <ButtonLabel
            title={shownTitle}
            color={contentColor}
            displayType={displayType}
            headlineType={headlineType}
            // Large texts need a second one, and the largest buttons have room for it.
            numberOfLines={displayType ? 1 : 2}
            accessibilityLabel={accessibilityLabel}
            testID={testID}
          />
        )}
        {iconRight && (
          <View style={styles.iconRight} testID="icon-right-wrapper">
            {iconRight}
          </View>
        )}
      </View>
      {isLoading && (
        <View style={styles.spinner}>
          <Spinner color={contentColor} />
        </View>
      )}
    </>
  );

  // The pressed colour is derived from the fill as drawn, so a caller's `backgroundColor` needs no
  // pressed partner. If `style` sets a background, that one hides both.
  return useGestureHandler ? (
    <TouchableOpacity {...touchProps} activeOpacity={0.6} style={buttonStyle(fill)}>
      {content}
    </TouchableOpacity>
  ) : (
    <Pressable
      {...touchProps}
      style={({ pressed }) => buttonStyle(pressed ? getPressedBackgroundColor(theme, fill) : fill)}
    >
      {content}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scale(25),
  },
  noPadding: { paddingHorizontal: 0 },
  // From edge to edge of a tablet it would no longer look like a button.
  fullWidth: { maxWidth: 480 },
  ownWidth: { alignSelf: 'center', maxWidth: '100%' },
  content: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  hidden: { opacity: 0 },
  iconRing: { borderWidth: 1, borderRadius: 90 },
  iconRight: { marginLeft: scale(8) },
  spinner: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
