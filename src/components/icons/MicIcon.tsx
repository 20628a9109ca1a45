/*
 * Draws a microphone: an upright capsule in a curved holder on a short stand.
 */
import { createIcon } from './createIcon';

export const MicIcon = createIcon(
  'M10 15.83v2.5m5.83-10v1.67a5.83 5.83 0 0 1-11.66 0v-1.67m5.83-6.66h0a2.5 2.5 0 0 1 2.5 2.5v5.83a2.5 2.5 0 0 1-2.5 2.5h0a2.5 2.5 0 0 1-2.5-2.5v-5.83a2.5 2.5 0 0 1 2.5-2.5z',
);
