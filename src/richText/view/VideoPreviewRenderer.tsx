import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { LazyImage } from '@/components/images/LazyImage';
import { useTheme } from '@/components/theme/useTheme';
import { VideoBadge } from '@/richText/view/video/VideoBadge';

import { getAspectRatio } from './aspectRatio';
import { FillWidth } from './FillWidth';
import { readAttribute, type TagProps } from './tagProps';

/** A video's still image. The card around it decides what a tap does. */
export const VideoPreviewRenderer = memo(function VideoPreviewRenderer({
  tnode,
}: TagProps<'video-preview'>) {
  const { width, height } = tnode.attributes;
  const { background } = useTheme();
  const frame = {
    aspectRatio: getAspectRatio(width, height),
    backgroundColor: background.tertiary,
  };
  return (
    <View style={[styles.frame, frame]}>
      <FillWidth />
      <LazyImage source={{ uri: readAttribute(tnode.attributes.src) }} style={styles.picture} />
      <VideoBadge inset={6} opacity={0.6} />
    </View>
  );
});

const styles = StyleSheet.create({
  frame: { width: '100%', borderRadius: 10, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
});
