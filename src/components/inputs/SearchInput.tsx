import { type ReactElement, type Ref, useState } from 'react';
import {
  Keyboard,
  Pressable,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { useTheme } from '@/components/theme/useTheme';
import { t } from '@/i18n/translate';

import { keepFieldFocused } from '../buttons/keepFieldFocused';
import { Display } from '../typography/Display';
import { moderateScale } from '../typography/scale';

type SearchInputProps = Omit<TextInputProps, 'placeholderTextColor'> & {
  inputRef?: Ref<TextInput>;
  icon?: ReactElement;
  iconRight?: ReactElement;
  backgroundColor?: string;
  hasBorder?: boolean;
  height?: number;
  /** Of the row that holds the box and the cancel button. */
  containerStyle?: StyleProp<ViewStyle>;
};

const FOCUS_MS = 200;
const CANCEL_GAP = 16;

/** While it has the focus, its box makes room for a button that clears and leaves it. */
export function SearchInput({
  inputRef,
  icon,
  iconRight,
  backgroundColor = 'transparent',
  hasBorder = true,
  height = 36,
  containerStyle,
  style,
  onChangeText,
  onFocus,
  onBlur,
  ...fieldProps
}: SearchInputProps) {
  const { border, labels, separators } = useTheme();
  const [isFocused, setIsFocused] = useState(false);
  const [cancelWidth, setCancelWidth] = useState(0);
  const focus = useSharedValue(0);

  const sidePadding = getSidePadding(containerStyle);
  const roomForCancel = useAnimatedStyle(() => ({
    marginRight: focus.get() * (cancelWidth + CANCEL_GAP),
  }));
  const cancelOpacity = useAnimatedStyle(() => ({ opacity: focus.get() }));

  const changeFocus = (isNowFocused: boolean) => {
    setIsFocused(isNowFocused);
    focus.set(withTiming(isNowFocused ? 1 : 0, { duration: FOCUS_MS }));
  };
  const cancel = () => {
    onChangeText?.('');
    Keyboard.dismiss();
  };

  const focusColor = isFocused ? border.secondary : separators.translucent;
  return (
    <View style={[styles.row, containerStyle]}>
      <Animated.View
        style={[
          styles.box,
          { backgroundColor, borderColor: hasBorder ? focusColor : 'transparent' },
          roomForCancel,
        ]}
      >
        {icon && <View style={styles.iconLeft}>{icon}</View>}
        <TextInput
          {...fieldProps}
          ref={inputRef}
          onBlur={(event) => {
            changeFocus(false);
            onBlur?.(event);
          }}
          onChangeText={onChangeText}
          onFocus={(event) => {
            changeFocus(true);
            onFocus?.(event);
          }}
          placeholderTextColor={labels.quaternary}
          style={[
            styles.field,
            {
              height: moderateScale(height),
              color: labels.secondary,
              paddingLeft: icon ? 32 : 16,
              paddingRight: iconRight ? 32 : 16,
            },
            style,
            styles.fieldFont,
          ]}
        />
        {iconRight && <View style={styles.iconRight}>{iconRight}</View>}
      </Animated.View>
      <Animated.View
        aria-hidden={!isFocused}
        onLayout={({ nativeEvent }) => setCancelWidth(nativeEvent.layout.width)}
        pointerEvents={isFocused ? 'auto' : 'none'}
        style={[styles.cancel, { right: sidePadding }, cancelOpacity]}
      >
        <Pressable
          {...keepFieldFocused}
          accessibilityRole="button"
          hitSlop={{ top: 12, bottom: 12, left: 8, right: 8 }}
          onPress={cancel}
        >
          <Display type="body">{t('search.cancel')}</Display>
        </Pressable>
      </Animated.View>
    </View>
  );
}

function getSidePadding(containerStyle: StyleProp<ViewStyle>): number {
  const { paddingHorizontal } = StyleSheet.flatten(containerStyle) ?? {};
  return typeof paddingHorizontal === 'number' ? paddingHorizontal : styles.row.paddingHorizontal;
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
  },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
  },
  // The box shows the focus by its border.
  field: {
    flex: 1,
    // A browser's text field would not grow narrower than twenty letters.
    minWidth: 0,
    paddingVertical: 0,
    borderRadius: 8,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  fieldFont: { fontSize: 17 },
  iconLeft: { position: 'absolute', left: 8 },
  iconRight: { position: 'absolute', right: 8 },
  cancel: { position: 'absolute' },
});
