import { StyleSheet, View } from 'react-native';

import type { LayerProps } from './types';

/** Fills its parent. A hidden one keeps its layout, so that its lists keep their place. */
export const Layer = ({ isShown, children }: LayerProps) => (
  <View
    aria-hidden={!isShown}
    pointerEvents={isShown ? 'auto' : 'none'}
    style={[StyleSheet.absoluteFill, { opacity: isShown ? 1 : 0 }]}
  >
    {children}
  </View>
);
