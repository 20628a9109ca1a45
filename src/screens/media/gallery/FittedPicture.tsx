import { useState } from 'react';
import { fitContainer } from 'react-native-zoom-toolkit';

import { LazyImage } from '@/components/images/LazyImage';
import type { MediaEntry } from '@/routes/routes';

type FittedPictureProps = {
  item: MediaEntry;
  width: number;
  height: number;
  onError: () => void;
};

/** Takes just the picture's own area, so that a zoomed picture can't be pushed out of sight. */
export function FittedPicture({ item, width, height, onError }: FittedPictureProps) {
  const [ratio, setRatio] = useState<number>();
  const size = ratio ? fitContainer(ratio, { width, height }) : { width, height };
  return (
    <LazyImage
      source={{ uri: item.uri }}
      placeholder={null}
      contentFit="contain"
      style={{ ...size, backgroundColor: 'black' }}
      onError={onError}
      onLoad={({ source }) => {
        if (source.width && source.height) setRatio(source.width / source.height);
      }}
    />
  );
}
