import { memo, type Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { Picture } from '@/device/picture/Picture';
import type { PictureProps } from '@/device/picture/types';

import { GifBadge } from './GifBadge';
import { getPictureKey, type PictureSource } from './pictureSource';
import { usePictureFailure } from './usePictureFailure';

/**
 * The colours of a blurred landscape, for pictures without a small version. This is BlurHash
 * "|rF?hV%2WCj[ayj[a|j[az_N…", decoded once here instead of anew for every avatar of a list.
 */
const placeholderPicture: number = require('./placeholder.png');

export type LazyImageProps = Omit<PictureProps, 'source' | 'isDimmed' | 'testID'> & {
  /** Those of the frame. */
  ref?: Ref<View>;
  testID?: string;
  pictureTestID?: string;
  source: PictureSource;
  smallSource?: PictureSource;
  /** Dims the picture, for example while it uploads. */
  hasOpacity?: boolean;
  /** The content type as the server gives it. */
  imageType?: string;
  style?: StyleProp<ViewStyle>;
};

/** The one way to draw a remote picture. */
export const LazyImage = memo(function LazyImage({
  source,
  smallSource,
  hasOpacity = false,
  imageType,
  style,
  ref,
  testID,
  pictureTestID,
  onError,
  ...pictureProps
}: LazyImageProps) {
  const { grays } = useTheme();
  const { hasFailed, reportFailure } = usePictureFailure(source);
  const hasPicture = getPictureKey(source) !== undefined && !hasFailed;
  const hasSmallPicture = getPictureKey(smallSource) !== undefined;

  return (
    <View
      ref={ref}
      style={[styles.frame, { backgroundColor: grays.quinary }, style]}
      testID={testID}
    >
      <Picture
        // A browser would mark a missing picture as broken; here the grey frame stays.
        source={hasPicture ? source : null}
        placeholder={hasSmallPicture ? smallSource : hasPicture ? placeholderPicture : null}
        {...pictureProps}
        onError={(event) => {
          reportFailure();
          onError?.(event);
        }}
        isDimmed={hasOpacity}
        testID={pictureTestID}
      />
      {imageType?.includes('gif') && <GifBadge />}
    </View>
  );
}, isSamePicture);

/** Callbacks and settings may be new at each draw; only these change what is seen. */
function isSamePicture(before: LazyImageProps, after: LazyImageProps) {
  return (
    getPictureKey(before.source) === getPictureKey(after.source) &&
    getPictureKey(before.smallSource) === getPictureKey(after.smallSource) &&
    before.hasOpacity === after.hasOpacity &&
    before.contentFit === after.contentFit &&
    before.imageType === after.imageType &&
    before.style === after.style
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
});
