import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { FadeIn } from 'react-native-reanimated';

import { Picture } from '@/device/picture/Picture';

import type { PostImageAsset } from '../images';
import type { ImageCropState, Size } from './cropGeometry';
import { usePlacing } from './usePlacing';

type PlacedPictureProps = {
  image: PostImageAsset;
  frame: Size;
  placement: ImageCropState | undefined;
  onImageChange: (state: ImageCropState) => void;
};

/** The picture in the crop frame, under the member's fingers. */
export function PlacedPicture({ image, ...placing }: PlacedPictureProps) {
  const { gesture, style } = usePlacing({ image, ...placing });
  return (
    <GestureDetector gesture={gesture}>
      <View style={StyleSheet.absoluteFill} testID="crop-frame">
        <Animated.View entering={FadeIn.duration(500)} style={StyleSheet.absoluteFill}>
          <Animated.View style={style}>
            <Picture source={{ uri: image.uri }} contentFit="fill" />
          </Animated.View>
        </Animated.View>
      </View>
    </GestureDetector>
  );
}
