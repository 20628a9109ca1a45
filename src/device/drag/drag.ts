import type { Drag } from './types';

/** A phone takes the touch away from what is dragged. */
export const ignoreClickOfDrag: Drag['ignoreClickOfDrag'] = () => {};
