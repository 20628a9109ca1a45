import { Path, Svg, type SvgProps } from 'react-native-svg';

import { useTheme } from '@/components/theme/useTheme';

import type { Theme } from '../theme/theme';
import { moderateScale } from '../typography/scale';

type Drawing = {
  viewBox?: string;
  size?: number;
  strokeWidth?: number;
  color?: (theme: Theme) => string;
  /** Filled in the colour of its outline, such as a play button. */
  isFilled?: boolean;
  /** Grows on wide screens together with the text that it stands beside. */
  isScaled?: boolean;
  testID?: string;
};

export type IconProps = Omit<SvgProps, 'color'> & { color?: string; size?: number };

/**
 * An icon is one path, so that it costs one native view wherever it is drawn. Paths copied from
 * the icon set named in LICENSE fit the view box '0 0 24 24'.
 */
export function createIcon(path: string, drawing: Drawing = {}) {
  return function Icon({
    size = drawing.size ?? 20,
    color,
    stroke,
    fill,
    strokeWidth = drawing.strokeWidth ?? 1.5,
    style,
    ...others
  }: IconProps) {
    const theme = useTheme();
    const ink = stroke ?? color ?? drawing.color?.(theme) ?? theme.labels.primary;
    const side = drawing.isScaled ? moderateScale(size) : size;

    return (
      <Svg
        width={side}
        height={side}
        viewBox={drawing.viewBox ?? '0 0 20 20'}
        fill={fill ?? (drawing.isFilled ? ink : 'none')}
        stroke={ink}
        strokeWidth={strokeWidth}
        strokeLinecap="round"
        strokeLinejoin="round"
        testID={drawing.testID}
        accessibilityRole={others.accessibilityLabel ? 'image' : undefined}
        {...others}
        // Beside a long text a browser would squeeze it.
        style={[{ flexShrink: 0 }, style]}
      >
        <Path d={path} />
      </Svg>
    );
  };
}
