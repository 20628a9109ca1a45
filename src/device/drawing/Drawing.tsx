/*
 * Draws the path with the phone's SVG library; only a drawing with a label gets an image's role.
 */
import { Path, Svg } from 'react-native-svg';

import type { DrawingProps } from './types';

export const Drawing = ({ path, ...props }: DrawingProps) => (
  <Svg
    {...props}
    strokeLinecap="round"
    strokeLinejoin="round"
    accessibilityRole={props.accessibilityLabel ? 'image' : undefined}
  >
    <Path d={path} />
  </Svg>
);
