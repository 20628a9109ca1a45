import { HeaderBackButton } from '@react-navigation/elements';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import {
  KeyboardAvoidingView,
  type KeyboardAvoidingViewProps,
} from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTheme } from '@/components/theme/useTheme';

type ContainerProps = {
  children?: ReactNode;
  background?: string;
  justifyContent?: ViewStyle['justifyContent'];
  noPadding?: boolean;
  behavior?: KeyboardAvoidingViewProps['behavior'];
  /** How far the frame lies below the top of the screen. */
  keyboardVerticalOffset?: number;
  /** Shows a back arrow. */
  onPressBack?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A whole screen that makes room for the keyboard. */
export function Container({
  children,
  background: fill,
  justifyContent = 'center',
  noPadding = false,
  behavior = 'height',
  keyboardVerticalOffset = 0,
  onPressBack,
  style,
  testID,
}: ContainerProps) {
  const { background, labels } = useTheme();
  const { top } = useSafeAreaInsets();
  return (
    <KeyboardAvoidingView
      // Its types tell the behaviours apart, while all of them take these properties.
      behavior={behavior as 'height'}
      keyboardVerticalOffset={keyboardVerticalOffset}
      style={[
        styles.frame,
        { backgroundColor: fill ?? background.primary, justifyContent },
        !noPadding && styles.padding,
        style,
      ]}
      testID={testID}
    >
      {onPressBack ? (
        <>
          <View
            style={[
              styles.backBar,
              !noPadding && styles.beyondPadding,
              { marginTop: top > 0 ? top + 6 : 0 },
            ]}
          >
            <HeaderBackButton
              accessibilityLabel="Go back"
              displayMode="minimal"
              onPress={onPressBack}
              tintColor={labels.secondary}
            />
          </View>
          {/* The arrow stays at the top, also above content that is centred. */}
          <View style={[styles.belowBackBar, { justifyContent }]}>{children}</View>
        </>
      ) : (
        children
      )}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, width: '100%', height: '100%', alignItems: 'center' },
  padding: { paddingHorizontal: 20 },
  belowBackBar: { flex: 1, width: '100%', alignItems: 'center' },
  backBar: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    height: 44,
    marginLeft: 4,
    zIndex: 999,
  },
  // Where the headers of all other screens have their arrow.
  beyondPadding: { width: 'auto', alignSelf: 'stretch', marginHorizontal: -16 },
});
