/*
 * Draws a single picture in a frame, and nothing at all without an address for it. The picture
 * takes the frame's full width and one fixed shape.
 */
import { StyleSheet } from 'react-native';

import { LazyImage } from '@/components/images/LazyImage';
import type { ImageBlockProps } from '@/data/customPages/records';

import { BlockFrame } from './BlockFrame';

export function ImageBlock({ image, alt, borderRadius, ...frame }: ImageBlockProps) {
  if (!image) return null;
  // A radius with a unit, such as "12px", counts as none here, unlike in a section.
  const radius = Number(borderRadius?.border_left_top_radius) || 0;
  return (
    <BlockFrame {...frame} testID="image-block-container" style={styles.frame}>
      <LazyImage
        testID="image-block-image"
        source={{ uri: image }}
        contentFit="cover"
        accessibilityLabel={alt}
        style={[styles.picture, { borderRadius: radius }]}
      />
    </BlockFrame>
  );
}

/**
 * The ratio sets the height before the image has loaded: a width of 353 gives 235, and the cover
 * fit crops images of another shape.
 */
const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  picture: { width: '100%', aspectRatio: 353 / 235 },
});
