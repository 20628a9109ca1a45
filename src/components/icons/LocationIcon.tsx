import { createIcon, type IconProps } from './createIcon';

const Pin = createIcon(
  'M10 22.5c-1.2 0-8-6.6-8-12.5a8 8 0 0 1 16 0c0 5.9-6.8 12.5-8 12.5zM7 10a3 3 0 1 0 6 0 3 3 0 1 0-6 0z',
  { viewBox: '0 0 20 24' },
);

/** The drop is taller than wide: the height is the size and 4 more. */
export function LocationIcon({ size = 20, ...props }: IconProps) {
  return <Pin {...props} width={size} height={size + 4} />;
}
