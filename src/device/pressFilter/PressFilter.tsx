/*
 * Takes the touch in the capture phase, before the children are asked.
 */
import { View } from 'react-native';

import type { PressFilterProps } from './types';

export const PressFilter = ({ isIgnored, ...viewProps }: PressFilterProps) => (
  <View {...viewProps} onStartShouldSetResponderCapture={isIgnored} />
);
