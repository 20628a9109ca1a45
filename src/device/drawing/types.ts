/** A line drawing of a single path, with round ends and corners. */
export type DrawingProps = {
  path: string;
  viewBox: string;
  width: number;
  height: number;
  fill: string;
  stroke: string;
  strokeWidth: number;
  /** Without it screen readers pass over the drawing. */
  accessibilityLabel?: string;
  testID?: string;
};
