import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

/** How a screen enters in every stack. */
export const defaultScreenTransition = {
  animation: 'slide_from_right',
  gestureDirection: 'horizontal',
  gestureEnabled: true,
} satisfies NativeStackNavigationOptions;
