/*
 * Wraps the platform's Pressable so that its fill, and the ripple on Android, take the theme's
 * tertiary background under the finger.
 */
import type { Ref } from 'react';
import { Pressable as PlatformPressable, type PressableProps, type View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';

type ThemedPressableProps = PressableProps & { ref?: Ref<View>; backgroundColor?: string };

/** The touch surface of rows and cards. */
export function Pressable({
  backgroundColor = 'transparent',
  style,
  ...pressableProps
}: ThemedPressableProps) {
  const { background } = useTheme();
  // The role stands before the spread, so a caller's own wins, even an explicit undefined. The
  // ripple stands after it and cannot be replaced.
  return (
    <PlatformPressable
      accessibilityRole={pressableProps.onPress ? 'button' : undefined}
      {...pressableProps}
      android_ripple={{ color: background.tertiary }}
      style={(state) => [
        { backgroundColor: state.pressed ? background.tertiary : backgroundColor },
        typeof style === 'function' ? style(state) : style,
      ]}
    />
  );
}
