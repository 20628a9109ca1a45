/*
 * Draws a themed button whose look comes from two places: the size picks height, padding and text
 * style from a table here, and the variant picks fill and label colour in buttonColors. All of it
 * ends in one touch surface, which holds either a spinner or a row of left icon, label or
 * children, and right icon. The label colour is worked out once and handed to both label and
 * spinner. The caller's `style` is merged last and so wins over size and variant.
 */
import type { ReactElement, ReactNode } from 'react';
import {
  type Insets,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  useColorScheme,
  View,
  type ViewStyle,
} from 'react-native';

import { useTheme } from '@/components/theme/useTheme';

import type { DisplayType } from '../typography/displayStyles';
import type { HeadlineType } from '../typography/Headline';
import { scale } from '../typography/scale';
import { ButtonVariants, getButtonFill, getButtonLabelColor } from './buttonColors';
import { ButtonLabel } from './ButtonLabel';
import { capitalizeFirstLetter } from './capitalizeFirstLetter';
import { Spinner } from './Spinner';

export { ButtonVariants };

export enum ButtonSizes {
  extraLarge,
  large,
  medium,
  small,
  xsmall,
}

type ButtonProps = {
  title?: string;
  shouldUseSentenceCase?: boolean;
  size?: ButtonSizes;
  variant?: ButtonVariants;
  onPress?: () => void;
  isDisabled?: boolean;
  /** A spinner takes the place of the content; the button still takes presses. */
  isLoading?: boolean;
  /** As wide as its content, not as its parent. */
  hasFlexibleWidth?: boolean;
  justifyContent?: ViewStyle['justifyContent'];
  /** The fill of the primary and secondary variants. */
  backgroundColor?: string;
  /** The label of the secondary and plain variants. */
  textColor?: string;
  icon?: ReactElement;
  /**
   * Between the left icon and the label, before scaling.
   */
  iconMarginRight?: number;
  iconRight?: ReactElement;
  headlineType?: HeadlineType;
  /**
   * Drops the horizontal padding only; the least height of the size stays.
   */
  noPadding?: boolean;
  /**
   * Replaces the computed touch area, even when it is 0, as only null and undefined fall back.
   */
  hitSlop?: number | Insets;
  style?: StyleProp<ViewStyle>;
  /**
   * Read in place of the title; an empty string counts as absent.
   */
  accessibilityLabel?: string;
  /**
   * Also the ending of the inner IDs: `send` gives `icon-left-send` and `label-send`.
   */
  testID?: string;
  /** Takes the place of the label. */
  children?: ReactNode;
};

type SizeLook = { height: number; paddingHorizontal: number; displayType?: DisplayType };

/**
 * A size without `displayType` gets a headline, so `headlineType` matters only for the two
 * largest. Heights are scaled at each render, while paddings are used as they stand here.
 */
const sizes: Record<ButtonSizes, SizeLook> = {
  [ButtonSizes.extraLarge]: { height: 50, paddingHorizontal: 30 },
  [ButtonSizes.large]: { height: 40, paddingHorizontal: 24 },
  [ButtonSizes.medium]: { height: 34, paddingHorizontal: 18, displayType: 'subhead-semibold' },
  [ButtonSizes.small]: { height: 28, paddingHorizontal: 12, displayType: 'footnote-semibold' },
  [ButtonSizes.xsmall]: { height: 20, paddingHorizontal: 8, displayType: 'subhead-semibold' },
};

const COMFORTABLE_TOUCH_HEIGHT = 44;

export function Button({
  title = '',
  shouldUseSentenceCase = true,
  size = ButtonSizes.medium,
  variant = ButtonVariants.primary,
  onPress,
  isDisabled = false,
  isLoading = false,
  hasFlexibleWidth = false,
  justifyContent = 'center',
  backgroundColor,
  textColor,
  icon,
  iconMarginRight = 12,
  iconRight,
  headlineType = 'bold',
  noPadding = false,
  hitSlop,
  style,
  accessibilityLabel,
  testID = '',
  children,
}: ButtonProps) {
  const theme = useTheme();
  const isSystemDark = useColorScheme() === 'dark';
  const look = { theme, variant, isDisabled };
  // Undefined for an enabled secondary or plain button without `textColor`. The spinner then gets
  // `labels.secondary`, as it would fall back to the brand colour by itself.
  const labelColor = getButtonLabelColor({ ...look, textColor, isSystemDark });
  const shownTitle = shouldUseSentenceCase ? capitalizeFirstLetter(title) : title;
  const { height: unscaledHeight, paddingHorizontal, displayType } = sizes[size];
  // Set as the least height, so that taller content can stretch the button.
  const height = scale(unscaledHeight);
  // Half of what is lacking goes above and half below: a height of 34 gives (44 - 34) / 2 = 5 on
  // each side. A height of 50 would give -3, which becomes 0.
  const missingHeight = Math.max(0, (COMFORTABLE_TOUCH_HEIGHT - height) / 2);

  return (
    <TouchableOpacity
      accessibilityLabel={accessibilityLabel || shownTitle || undefined}
      accessibilityRole="button"
      aria-busy={isLoading}
      activeOpacity={0.6}
      disabled={isDisabled}
      hitSlop={hitSlop ?? { top: missingHeight, bottom: missingHeight }}
      onPress={() => onPress?.()}
      sentry-label={accessibilityLabel || 'Button'}
      style={[
        styles.button,
        { minHeight: height, justifyContent, paddingHorizontal: noPadding ? 0 : paddingHorizontal },
        !hasFlexibleWidth && styles.fullWidth,
        getButtonFill({ ...look, backgroundColor }),
        style,
      ]}
      testID={testID || undefined}
    >
      {isLoading ? (
        <Spinner color={labelColor ?? theme.labels.secondary} />
      ) : (
        <View style={styles.content}>
          {icon && (
            <View style={{ marginRight: scale(iconMarginRight) }} testID={`icon-left-${testID}`}>
              {icon}
            </View>
          )}
          {children ?? (
            <ButtonLabel
              title={shownTitle}
              color={labelColor}
              displayType={displayType}
              headlineType={headlineType}
              accessibilityLabel={accessibilityLabel}
              testID={testID}
            />
          )}
          {iconRight && (
            <View style={styles.iconRight} testID={`icon-right-${testID}`}>
              {iconRight}
            </View>
          )}
        </View>
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', borderRadius: 6 },
  fullWidth: { width: '100%' },
  content: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  iconRight: { marginLeft: scale(8) },
});
