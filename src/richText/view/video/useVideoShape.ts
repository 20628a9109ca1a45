import type { ViewStyle } from 'react-native';

import { useLargestHeight } from '@/components/containers/useLargestHeight';
import { getAspectRatio } from '@/richText/view/aspectRatio';

const DEFAULT_HEIGHT = 200;

export type VideoSize = { width?: number | string; height?: number | string };

/** The room that a video takes, from before it loads until after it has failed. */
export function useVideoShape({ width, height }: VideoSize): ViewStyle {
  const largestHeight = useLargestHeight();
  const aspectRatio = getAspectRatio(width, height, 0);
  if (!aspectRatio) return { width: '100%', height: DEFAULT_HEIGHT };
  const maxWidth = largestHeight && largestHeight * aspectRatio;
  return { width: '100%', maxWidth, alignSelf: 'center', aspectRatio };
}
