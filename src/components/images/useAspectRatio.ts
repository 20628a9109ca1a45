import { useEffect, useState } from 'react';
import { Image } from 'react-native';

import { getUri, type PictureSource } from './pictureSource';

export type PictureSize = { width: number; height: number };

const DEFAULT_RATIO = 16 / 9;

function getRatio({ width, height }: PictureSize): number {
  return width > 0 && height > 0 ? width / height : DEFAULT_RATIO;
}

/** Width over height: of the size when it is known, else measured from the picture. */
export function useAspectRatio(
  source?: PictureSource,
  smallSource?: PictureSource,
  imageSize?: PictureSize,
): number {
  const [ratio, setRatio] = useState(imageSize ? getRatio(imageSize) : DEFAULT_RATIO);
  const uriToMeasure = imageSize ? undefined : (getUri(smallSource) ?? getUri(source));

  useEffect(() => {
    if (!uriToMeasure) return;
    let isCurrent = true;
    Image.getSize(
      uriToMeasure,
      (width, height) => isCurrent && setRatio(getRatio({ width, height })),
      () => {}, // The picture stays at the present ratio.
    );
    return () => {
      isCurrent = false;
    };
  }, [uriToMeasure]);

  return ratio;
}
