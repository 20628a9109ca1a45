import { View } from 'react-native';

import type { RootLayoutProps } from './types';

/** A browser moves its page above the keyboard and tells gestures apart without a root of ours. */
export function RootLayout({ backgroundColor, children }: RootLayoutProps) {
  return <View style={{ flex: 1, backgroundColor }}>{children}</View>;
}
