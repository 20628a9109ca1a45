/*
 * Draws three filled dots, in a row or in a column as `isVertical` says.
 */
import { createIcon, type IconProps } from './createIcon';

/**
 * Without a stroke each dot keeps its radius of 1.5 units.
 */
const drawing = { isFilled: true, isScaled: true, strokeWidth: 0 };

/**
 * Both variants are made once, out here: made while drawing, each would be a new component type
 * and be mounted afresh.
 */
const DotsInRow = createIcon(
  'M2.5 10a1.5 1.5 0 1 0 3 0 1.5 1.5 0 1 0-3 0zM8.5 10a1.5 1.5 0 1 0 3 0 1.5 1.5 0 1 0-3 0zM14.5 10a1.5 1.5 0 1 0 3 0 1.5 1.5 0 1 0-3 0z',
  drawing,
);
const DotsInColumn = createIcon(
  'M8.5 4a1.5 1.5 0 1 0 3 0 1.5 1.5 0 1 0-3 0zM8.5 10a1.5 1.5 0 1 0 3 0 1.5 1.5 0 1 0-3 0zM8.5 16a1.5 1.5 0 1 0 3 0 1.5 1.5 0 1 0-3 0z',
  drawing,
);

export function ThreeDotsIcon({
  accessibilityLabel = 'three-dots-icon',
  isVertical = false,
  ...props
}: IconProps & { isVertical?: boolean }) {
  const Dots = isVertical ? DotsInColumn : DotsInRow;
  return <Dots {...props} accessibilityLabel={accessibilityLabel} />;
}
