import { useState } from 'react';

import type { PictureProps } from '@/device/picture/types';

import { getUri, type PictureSource } from './pictureSource';

export type PictureSize = { width: number; height: number };

const DEFAULT_RATIO = 16 / 9;

/** Of each picture once: a row that comes back into a list has its height at once. */
const measuredRatios = new Map<string, number>();

function getRatio({ width, height }: PictureSize): number {
  return width > 0 && height > 0 ? width / height : DEFAULT_RATIO;
}

/**
 * Width over height: of the size when it is known, else of the picture as soon as it has come. To
 * ask for its size before would load it twice.
 */
export function useAspectRatio(source?: PictureSource, size?: PictureSize) {
  const uri = getUri(source) ?? '';
  const [measured, setMeasured] = useState({ uri: '', ratio: DEFAULT_RATIO });
  const known = measured.uri === uri ? measured.ratio : (measuredRatios.get(uri) ?? DEFAULT_RATIO);

  const onLoad: PictureProps['onLoad'] = ({ source: picture }) => {
    const ratio = getRatio(picture);
    measuredRatios.set(uri, ratio);
    if (ratio !== known) setMeasured({ uri, ratio });
  };
  return { aspectRatio: size ? getRatio(size) : known, onLoad };
}
