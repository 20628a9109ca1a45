import { StyleSheet, View } from 'react-native';

import type { LayerProps } from './types';

/** `RootLayout` has what is hidden this way keep its layout. */
export const Layer = ({ isShown, children }: LayerProps) => (
  <View
    aria-hidden={!isShown}
    style={[StyleSheet.absoluteFill, { display: isShown ? 'flex' : 'none' }]}
  >
    {children}
  </View>
);
