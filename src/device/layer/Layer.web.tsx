import { StyleSheet, View } from 'react-native';

import type { LayerProps } from './types';

/** A style of `RootLayout` keeps the layout of what `display: none` hides here. */
export const Layer = ({ isShown, children }: LayerProps) => (
  <View
    aria-hidden={!isShown}
    style={[StyleSheet.absoluteFill, { display: isShown ? 'flex' : 'none' }]}
  >
    {children}
  </View>
);
