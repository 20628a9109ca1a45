import { Pressable, StyleSheet, View } from 'react-native';

import { Spinner } from '@/components/buttons/Spinner';
import { RetryIcon } from '@/components/icons/RetryIcon';
import { LazyImage } from '@/components/images/LazyImage';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import type { ComposerAttachment } from '@/data/uploads/records';
import { t } from '@/i18n/translate';

type PostPreviewProps = {
  images: ComposerAttachment[];
  onPress: () => void;
  onRetryUpload: (id: string) => void;
};

const LARGEST_HEIGHT = 330;

/** The first image, under it the others. Tells how far their uploads are. */
export function PostPreview({ images, onPress, onRetryUpload }: PostPreviewProps) {
  const { messaging } = useTheme();
  const first = images[0];
  if (!first) return null;
  const { width = 1, height = 1 } = first;
  const ratio = width / height;
  const failed = images.filter(({ hasFailed }) => hasFailed);
  const uploadedCount = images.filter(({ isUploaded }) => isUploaded).length;
  const areUploaded = uploadedCount === images.length;
  return (
    <View style={[styles.frame, { maxWidth: LARGEST_HEIGHT * ratio + 2 * PADDING }]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('controls.imagePreview')}
        onPress={onPress}
      >
        <LazyImage
          source={{ uri: first.uri }}
          hasOpacity={!areUploaded}
          style={[styles.picture, { aspectRatio: ratio }]}
        />
      </Pressable>
      {!areUploaded && (
        <View style={styles.cover}>
          <View style={styles.state}>
            {failed.length > 0 ? (
              <Pressable
                accessibilityRole="button"
                accessibilityLabel={t('controls.retryUpload')}
                hitSlop={12}
                style={[styles.retry, { backgroundColor: messaging.red }]}
                onPress={() => failed.forEach(({ id }) => onRetryUpload(id))}
              >
                <RetryIcon color="white" size={24} />
              </Pressable>
            ) : (
              <Spinner color="white" size="large" />
            )}
            {images.length > 1 && (
              <Display type="subhead-semibold" color="white">
                {`${uploadedCount}/${images.length}`}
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
