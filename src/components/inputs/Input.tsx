/*
 * Draws a text field in a rounded box, with an optional label above and optional icons at its
 * ends. The field's own props pass straight to TextInput, so the caller holds the value and hears
 * of changes. The theme supplies the colours, which is why the props for them are left out of the
 * type.
 */
import type { ReactElement, Ref } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { useTheme } from '@/components/theme/useTheme';

import { VStack } from '../stacks/VStack';
import { Display } from '../typography/Display';
import { scale } from '../typography/scale';

type InputProps = Omit<TextInputProps, 'style' | 'placeholderTextColor' | 'selectionColor'> & {
  /** Shown above the field. */
  label?: string;
  /**
   * Lies over the left padding of the field rather than beside it, so it doesn't narrow the field
   * itself.
   */
  icon?: ReactElement;
  /**
   * Drawn after the field and therefore on top of it, so a button here gets its own taps.
   */
  iconRight?: ReactElement;
  inputRef?: Ref<TextInput>;
  backgroundColor?: string;
  /** Applied to the box and to the text field in it. */
  style?: StyleProp<TextStyle>;
};

export function Input({
  label,
  icon,
  iconRight,
  inputRef,
  backgroundColor,
  style,
  ...fieldProps
}: InputProps) {
  const { labels, separators } = useTheme();
  // The order of props matters: a caller's accessibilityLabel comes after the visible label and
  // replaces it, while the ref and the theme's colours come last and can't be replaced. An icon
  // raises the padding on its side from 20 to 48: one that is 20 wide starts at 16 and ends at 36,
  // leaving 12 before the text.
  return (
    <VStack spacing={8} style={styles.column}>
      {label ? (
        <Display type="subhead-semibold" color={labels.primary} textAlign="left">
          {label}
        </Display>
      ) : null}
      <View
        style={[
          styles.box,
          { backgroundColor: backgroundColor ?? separators.translucent },
          style as StyleProp<ViewStyle>,
        ]}
      >
        {icon && <View style={styles.iconLeft}>{icon}</View>}
        <TextInput
          accessibilityLabel={label || undefined}
          {...fieldProps}
          ref={inputRef}
          placeholderTextColor={labels.tertiary}
          selectionColor={labels.primary}
          style={[
            styles.field,
            fieldProps.multiline && styles.severalLines,
            {
              color: labels.primary,
              paddingLeft: icon ? 48 : 20,
              paddingRight: iconRight ? 48 : 20,
            },
            style,
          ]}
        />
        {iconRight && <View style={styles.iconRight}>{iconRight}</View>}
      </View>
    </VStack>
  );
}

/**
 * Field and box share one least height; change them together, or part of the box stops answering
 * taps.
 */
const styles = StyleSheet.create({
  column: { width: '100%' },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: scale(40),
    paddingVertical: 0,
    borderRadius: 12,
  },
  // The caret shows the focus; a browser would draw a square frame inside the rounded box.
  field: {
    width: '100%',
    // As high as its box: a tap anywhere in it starts the typing.
    minHeight: scale(40),
    paddingVertical: 0,
    fontSize: scale(17),
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  severalLines: { paddingVertical: 10 },
  iconLeft: { position: 'absolute', left: 16 },
  iconRight: { position: 'absolute', right: 16 },
});
