import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { FadeIn } from 'react-native-reanimated';

import { LazyImage } from '@/components/images/LazyImage';
import type { ImageCropState } from '@/data/posts/written';

import type { PostImageAsset } from '../images';
import type { Size } from './cropGeometry';
import { usePlacing } from './usePlacing';

type PlacedPictureProps = {
  image: PostImageAsset;
  frame: Size;
  placement: ImageCropState | undefined;
  onImageChange: (state: ImageCropState) => void;
};

/** The picture in the crop frame, under the member's fingers. */
export function PlacedPicture({ image, ...placing }: PlacedPictureProps) {
  const [measured, setMeasured] = useState<Size>();
  // Posts of other programs may not tell how large their pictures are.
  const size = image.width > 0 && image.height > 0 ? image : measured;
  const source = { uri: image.uri };
  return size ? (
    <MovablePicture source={source} size={size} {...placing} />
  ) : (
    <LazyImage
      source={source}
      contentFit="contain"
      style={styles.picture}
      onLoad={({ source: loaded }) => setMeasured(loaded)}
    />
  );
}

type MovablePictureProps = Omit<PlacedPictureProps, 'image'> & {
  source: { uri: string };
  size: Size;
};

function MovablePicture({ source, size, ...placing }: MovablePictureProps) {
  const { gesture, style } = usePlacing({ image: size, ...placing });
  return (
    <GestureDetector gesture={gesture}>
      <View style={StyleSheet.absoluteFill} testID="crop-frame">
        <Animated.View entering={FadeIn.duration(500)} style={StyleSheet.absoluteFill}>
          <Animated.View style={style}>
            <LazyImage source={source} contentFit="fill" style={styles.picture} />
          </Animated.View>
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%' } });
