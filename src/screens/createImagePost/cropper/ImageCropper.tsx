import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { ThreeDotsIcon } from '@/components/icons/ThreeDotsIcon';
import { useTheme } from '@/components/theme/useTheme';
import type { ImageCropState } from '@/data/posts/written';
import { t } from '@/i18n/translate';

import type { PostImageAsset } from '../images';
import type { Size } from './cropGeometry';
import { ImageCropperFooter, type ImageCropperFooterProps } from './ImageCropperFooter';
import { PlacedPicture } from './PlacedPicture';

type ImageCropperProps = ImageCropperFooterProps & {
  aspectRatio?: number;
  selectedImage: PostImageAsset | undefined;
  /** Where the member left the selected image. */
  placement: ImageCropState | undefined;
  /** Called each time the image has come to rest. */
  onImageChange: (state: ImageCropState) => void;
  onPressOptions: () => void;
};

/** Shows the selected image as it will be cut, and lets the member move and zoom it. */
export function ImageCropper({
  aspectRatio = 0.8,
  selectedImage,
  placement,
  onImageChange,
  onPressOptions,
  ...footerProps
}: ImageCropperProps) {
  const { background, border, grays, labels } = useTheme();
  const [room, setRoom] = useState<Size>();
  const frame = room && fitFrame(room, aspectRatio);
  return (
    <View style={styles.cropper}>
      <View style={styles.room} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout)}>
        {frame && (
          <View style={[styles.frame, frame, { backgroundColor: border.primary }]}>
            {selectedImage ? (
              <PlacedPicture
                key={selectedImage.uri}
                image={selectedImage}
                frame={frame}
                placement={placement}
                onImageChange={onImageChange}
              />
            ) : (
              <View style={[StyleSheet.absoluteFill, { backgroundColor: grays.quaternary }]} />
            )}
            <Pressable
              accessibilityLabel={t('controls.imageOptions')}
              hitSlop={12}
              backgroundColor={background.primary}
              style={styles.options}
              onPress={onPressOptions}
            >
              <ThreeDotsIcon size={24} color={labels.primary} />
            </Pressable>
          </View>
        )}
      </View>
      <ImageCropperFooter selectedImage={selectedImage} {...footerProps} />
    </View>
  );
}

/** The largest frame of the ratio. */
function fitFrame({ width, height }: Size, ratio: number): Size {
  const fitted = Math.min(width, height * ratio);
  return { width: fitted, height: fitted / ratio };
}

const styles = StyleSheet.create({
  cropper: { flex: 1 },
  room: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  frame: { overflow: 'hidden' },
  options: { position: 'absolute', top: 12, end: 12, padding: 4, borderRadius: 16 },
});
