import { useTheme } from '@/components/theme/useTheme';
import { Drawing } from '@/device/drawing/Drawing';
import type { DrawingProps } from '@/device/drawing/types';

import type { Theme } from '../theme/theme';
import { moderateScale } from '../typography/scale';

type Look = {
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

export type IconProps = Partial<Omit<DrawingProps, 'path'>> & { color?: string; size?: number };

/**
 * An icon is one path, so that it costs one native view wherever it is drawn. Paths copied from
 * the icon set named in LICENSE fit the view box '0 0 24 24'.
 */
export function createIcon(path: string, look: Look = {}) {
  return function Icon({
    size = look.size ?? 20,
    color,
    stroke,
    fill,
    strokeWidth = look.strokeWidth ?? 1.5,
    ...others
  }: IconProps) {
    const theme = useTheme();
    const ink = stroke ?? color ?? look.color?.(theme) ?? theme.labels.primary;
    const side = look.isScaled ? moderateScale(size) : size;

    return (
      <Drawing
        path={path}
        width={side}
        height={side}
        viewBox={look.viewBox ?? '0 0 20 20'}
        fill={fill ?? (look.isFilled ? ink : 'none')}
        stroke={ink}
        strokeWidth={strokeWidth}
        testID={look.testID}
        {...others}
      />
    );
  };
}
