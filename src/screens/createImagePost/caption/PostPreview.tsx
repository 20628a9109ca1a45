import { Pressable, StyleSheet, View } from 'react-native';

import { Spinner } from '@/components/buttons/Spinner';
import { RetryIcon } from '@/components/icons/RetryIcon';
import { LazyImage } from '@/components/images/LazyImage';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import type { CroppedPostImage } from '@/data/uploads/records';
import { t } from '@/i18n/translate';

import type { useImageUploads } from './useImageUploads';

export type ImageUploads = ReturnType<typeof useImageUploads>;

type PostPreviewProps = { images: CroppedPostImage[]; uploads: ImageUploads; onPress: () => void };

const LARGEST_HEIGHT = 330;

/** The first image, under it the others. Tells how far their uploads are. */
export function PostPreview({ images, uploads, onPress }: PostPreviewProps) {
  const { messaging } = useTheme();
  const first = images[0];
  if (!first) return null;
  const ratio = first.width / first.height;
  return (
    <View style={[styles.frame, { maxWidth: LARGEST_HEIGHT * ratio + 2 * PADDING }]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('controls.imagePreview')}
        onPress={onPress}
      >
        <LazyImage
          source={{ uri: first.uri }}
          hasOpacity={!uploads.areUploaded}
          style={[styles.picture, { aspectRatio: ratio }]}
        />
      </Pressable>
      {!uploads.areUploaded && (
        <View style={styles.cover}>
          <View style={styles.state}>
            {uploads.hasFailed ? (
              <Pressable
                accessibilityRole="button"
                accessibilityLabel={t('controls.retryUpload')}
                hitSlop={12}
                style={[styles.retry, { backgroundColor: messaging.red }]}
                onPress={uploads.retry}
              >
                <RetryIcon color="white" size={24} />
              </Pressable>
            ) : (
              <Spinner color="white" size="large" />
            )}
            {images.length > 1 && (
              <Display type="subhead-semibold" color="white">
                {`${uploads.uploadedCount}/${images.length}`}
              </Display>
            )}
          </View>
        </View>
      )}
    </View>
  );
}

const PADDING = 32;

const styles = StyleSheet.create({
  frame: {
    alignSelf: 'center',
    width: '100%',
    marginVertical: 24,
    paddingHorizontal: PADDING,
  },
  picture: { width: '100%', borderRadius: 16 },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  // White stands out on it, whatever the picture's colours are.
  state: {
    alignItems: 'center',
    gap: 8,
    padding: 16,
    borderRadius: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
    pointerEvents: 'box-none',
  },
  retry: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
  },
});
