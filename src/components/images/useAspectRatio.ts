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
};

type Measured = { uri: string; ratio: number; contentFit?: PictureProps['contentFit'] };

const DEFAULT_RATIO = 16 / 9;

function getRatio({ width, height }: PictureSize): number {
  return width > 0 && height > 0 ? width / height : DEFAULT_RATIO;
}

/**
 * Width over height. It comes from the given size, else from the picture once it has loaded in any
 * size on any screen: asking for its size before would load it twice. In a feed, a picture in sight
 * stands whole in the room that it has, and takes its own proportions the next time.
 */
export function useAspectRatio({ source, smallSource, size, isInFeed }: Options) {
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
    const fitIn = () => setMeasured({ uri, ratio: known, contentFit: 'contain' });
    frame.current?.measureInWindow((_left, top) => (top > window.height ? grow() : fitIn()));
  };
  return {
    frame,
    aspectRatio: size ? getRatio(size) : known,
    contentFit: own?.contentFit,
    onLoad,
  };
}
