import type { ImageCropState } from '@/data/posts/written';

import type { Point } from './cropGeometry';

/** Where the fingers and the picture were when the number of fingers last changed. */
export type Anchor = {
  fingers: number;
  middle: Point;
  /** Between two fingers; 0 for a single one. */
  distance: number;
  state: ImageCropState;
};

/** A pinched picture is never narrower than this part of the frame … */
const LEAST_PART = 0.7;
/** … nor wider than this many times its pixels, while that allows it. */
const MOST_ENLARGED = 2;

/** Further fingers than two play no part. */
function measureFingers(fingers: Point[]) {
  'worklet';
  const [first, second = first] = fingers;
  if (!first || !second) return { middle: { x: 0, y: 0 }, distance: 0 };
  return {
    middle: { x: (first.x + second.x) / 2, y: (first.y + second.y) / 2 },
    distance: Math.hypot(first.x - second.x, first.y - second.y),
  };
}

export function anchorAt(fingers: Point[], state: ImageCropState): Anchor {
  'worklet';
  return { fingers: fingers.length, ...measureFingers(fingers), state };
}

/** The picture keeps under the fingers what lay under them; nothing holds it in the frame meanwhile. */
export function follow(anchor: Anchor, fingers: Point[], pixelWidth: number): ImageCropState {
  'worklet';
  const { state, middle: start } = anchor;
  const { middle, distance } = measureFingers(fingers);
  let factor = 1;
  if (anchor.distance > 0) {
    const widest = Math.min((state.width * distance) / anchor.distance, MOST_ENLARGED * pixelWidth);
    factor = Math.max(widest, LEAST_PART * state.frame.width) / state.width;
  }
  return {
    ...state,
    width: state.width * factor,
    height: state.height * factor,
    position: {
      x: middle.x - (start.x - state.position.x) * factor,
      y: middle.y - (start.y - state.position.y) * factor,
    },
  };
}
