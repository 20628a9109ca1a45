import { useEffect, useState } from 'react';
import { Image } from 'react-native';

import { getUri, type PictureSource } from './pictureSource';

export type PictureSize = { width: number; height: number };

const DEFAULT_RATIO = 16 / 9;

/** Of each picture once: a row that comes back into a list has its height at once. */
const measuredRatios = new Map<string, number>();

function getRatio({ width, height }: PictureSize): number {
  return width > 0 && height > 0 ? width / height : DEFAULT_RATIO;
}

/** Width over height: of the size when it is known, else measured from the picture. */
export function useAspectRatio(
  source?: PictureSource,
  smallSource?: PictureSource,
  imageSize?: PictureSize,
): number {
  const uri = getUri(smallSource) ?? getUri(source) ?? '';
  const [measured, setMeasured] = useState({ uri: '', ratio: DEFAULT_RATIO });
  const isToMeasure = uri !== '' && !imageSize && !measuredRatios.has(uri);

  useEffect(() => {
    if (!isToMeasure) return;
    let isCurrent = true;
    Image.getSize(
      uri,
      (width, height) => {
        const ratio = getRatio({ width, height });
        measuredRatios.set(uri, ratio);
        if (isCurrent) setMeasured({ uri, ratio });
      },
      () => {}, // The picture stays at the usual ratio.
    );
    return () => {
      isCurrent = false;
    };
  }, [uri, isToMeasure]);

  if (imageSize) return getRatio(imageSize);
  return measured.uri === uri ? measured.ratio : (measuredRatios.get(uri) ?? DEFAULT_RATIO);
}
