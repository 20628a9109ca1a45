import { useEffect, useState } from 'react';
import { Image } from 'react-native';

import { getPictureKey, getUri, type PictureSource } from './pictureSource';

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
  const picture = getPictureKey(source);
  const [shown, setShown] = useState({
    picture,
    ratio: imageSize ? getRatio(imageSize) : DEFAULT_RATIO,
  });
  // Lists draw their next item with the same component.
  if (imageSize && shown.picture !== picture) setShown({ picture, ratio: getRatio(imageSize) });
  const uriToMeasure = imageSize ? undefined : (getUri(smallSource) ?? getUri(source));

  useEffect(() => {
    if (!uriToMeasure) return;
    let isCurrent = true;
    Image.getSize(
      uriToMeasure,
      (width, height) => isCurrent && setShown({ picture, ratio: getRatio({ width, height }) }),
      () => {}, // The picture stays at the present ratio.
    );
    return () => {
      isCurrent = false;
    };
  }, [picture, uriToMeasure]);

  return shown.ratio;
}
