import { useRef, useState } from 'react';
import { useWindowDimensions, type View } from 'react-native';

import type { PictureProps } from '@/device/picture/types';
import { findRatio, noteRatio } from '@/utils/pictureRatios';

import { getUri, type PictureSource } from './pictureSource';

export type PictureSize = { width: number; height: number };

type Options = {
  source?: PictureSource;
  smallSource?: PictureSource;
  size?: PictureSize;
  isInFeed?: boolean;
  largestHeight?: number;
};

type Measured = { uri: string; ratio: number; contentFit?: PictureProps['contentFit'] };

const DEFAULT_RATIO = 16 / 9;

/** Of a side. A photo of 4:3 loses a quarter, give or take a rounded pixel. */
const LARGEST_LOSS = 0.26;

function getRatio({ width, height }: PictureSize): number {
  return width > 0 && height > 0 ? width / height : DEFAULT_RATIO;
}

/**
 * Width over height. It comes from the given size, else from the picture once it has loaded in any
 * size on any screen: asking for its size before would load it twice. In a feed, a picture in sight
 * keeps the height that it has, and takes its own proportions the next time. Until then it fills its
 * place, or stands whole in it when too much would be cut off.
 */
export function useAspectRatio({ source, smallSource, size, isInFeed, largestHeight }: Options) {
  const window = useWindowDimensions();
  const frame = useRef<View>(null);
  const uri = getUri(source) ?? '';
  const smallUri = getUri(smallSource);
  const [measured, setMeasured] = useState<Measured>();
  const own = measured?.uri === uri ? measured : undefined;
  const known = own?.ratio ?? findRatio(uri, smallUri) ?? DEFAULT_RATIO;

  const onLoad: PictureProps['onLoad'] = ({ source: picture }) => {
    const ratio = getRatio(picture);
    noteRatio(ratio, uri, smallUri);
    if (ratio === known) return;
    const grow = () => setMeasured({ uri, ratio });
    if (!isInFeed) return grow();
    const loss = 1 - Math.min(ratio / known, known / ratio);
    const contentFit = loss > LARGEST_LOSS ? 'contain' : 'cover';
    const fitIn = () => setMeasured({ uri, ratio: known, contentFit });
    frame.current?.measureInWindow((_left, top, _width, height) => {
      // As high as it may be already, it only becomes narrower.
      const keepsHeight = largestHeight && height > largestHeight - 1 && ratio < known;
      if (top > window.height || keepsHeight) grow();
      else fitIn();
    });
  };
  return {
    frame,
    aspectRatio: size ? getRatio(size) : known,
    contentFit: own?.contentFit,
    onLoad,
  };
}
