import type { DrawingProps } from './types';

/** The browser's own element. The phone's library would load before the first screen. */
export const Drawing = ({ path, accessibilityLabel, testID, ...attributes }: DrawingProps) => (
  <svg
    {...attributes}
    strokeLinecap="round"
    strokeLinejoin="round"
    role={accessibilityLabel ? 'img' : undefined}
    aria-label={accessibilityLabel}
    data-testid={testID}
    // Beside a long text the drawing would be squeezed.
    style={{ flexShrink: 0 }}
  >
    <path d={path} />
  </svg>
);
