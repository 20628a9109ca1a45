import { memo } from 'react';

import { useLargestHeight } from '../containers/useLargestHeight';
import { LazyImage, type LazyImageProps } from './LazyImage';
import { getPictureKey, type PictureSource } from './pictureSource';
import { type PictureSize, useAspectRatio } from './useAspectRatio';

type FlexibleCoverImageProps = Omit<LazyImageProps, 'source'> & {
  source?: PictureSource;
  imageSize?: PictureSize;
  maxHeight?: number;
  /** Keeps its height while it is in sight. */
  isInFeed?: boolean;
  hasMarginTop?: boolean;
  hasRadiusBorder?: boolean;
  /** Rounds the two top corners only, whatever `hasRadiusBorder` says. */
  hasTopRadiusBorder?: boolean;
};

const RADIUS = 16;

/** A picture as wide as its parent and as high as its proportions ask for. */
export const FlexibleCoverImage = memo(function FlexibleCoverImage({
  source = {},
  smallSource,
  imageSize,
  maxHeight,
  isInFeed = false,
  hasMarginTop = false,
  hasRadiusBorder = true,
  hasTopRadiusBorder = false,
  style,
  ...imageProps
}: FlexibleCoverImageProps) {
  const largestHeight = useLargestHeight();
  const { frame, aspectRatio, contentFit, onLoad } = useAspectRatio({
    source,
    smallSource,
    size: imageSize,
    isInFeed,
    largestHeight,
  });
  const topRadius = hasTopRadiusBorder || hasRadiusBorder ? RADIUS : 0;
  const bottomRadius = !hasTopRadiusBorder && hasRadiusBorder ? RADIUS : 0;
  // The height of the screen makes the whole picture smaller. A given one cuts it, and so does the top
  // of a card, which it has to fill.
  const isCut = hasTopRadiusBorder || maxHeight !== undefined;

  return (
    <LazyImage
      ref={frame}
      testID="flexible-cover-image"
      placeholder={getPictureKey(smallSource) ? smallSource : null}
      onLoad={onLoad}
      contentFit={contentFit}
      {...imageProps}
      source={source}
      smallSource={smallSource}
      style={[
        {
          aspectRatio,
          width: '100%',
          minWidth: isCut ? '100%' : undefined,
          maxWidth: isCut ? undefined : largestHeight && largestHeight * aspectRatio,
          maxHeight: maxHeight ?? largestHeight,
          marginTop: hasMarginTop ? 16 : 0,
          borderTopLeftRadius: topRadius,
          borderTopRightRadius: topRadius,
          borderBottomLeftRadius: bottomRadius,
          borderBottomRightRadius: bottomRadius,
        },
        style,
      ]}
    />
  );
}, isSameCover);

function isSameCover(before: FlexibleCoverImageProps, after: FlexibleCoverImageProps) {
  return (
    getPictureKey(before.source) === getPictureKey(after.source) &&
    getPictureKey(before.smallSource) === getPictureKey(after.smallSource) &&
    before.hasRadiusBorder === after.hasRadiusBorder &&
    before.hasTopRadiusBorder === after.hasTopRadiusBorder &&
    before.hasMarginTop === after.hasMarginTop
  );
}
