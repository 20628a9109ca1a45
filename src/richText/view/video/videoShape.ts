import type { ViewStyle } from 'react-native';

import { getAspectRatio } from '@/richText/view/aspectRatio';

const DEFAULT_HEIGHT = 200;

type Size = { width?: number | string; height?: number | string };

/** The room that a video takes, from before it loads until after it has failed. */
export function getVideoShape({ width, height }: Size): ViewStyle {
  const aspectRatio = getAspectRatio(width, height, 0);
  return { width: '100%', ...(aspectRatio ? { aspectRatio } : { height: DEFAULT_HEIGHT }) };
}
