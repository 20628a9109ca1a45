/*
 * Draws one picture or video as a pressable tile. The content type decides between the two
 * renderers, and for pictures the number of media in the bar decides which version is loaded. Both
 * renderers get `disabled` as the text "true", since tag attributes are texts.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { ImageRenderer } from '@/richText/view/ImageRenderer';
import { useLongPress } from '@/richText/view/longPress';
import { VideoPreviewRendererWithBottomSheet } from '@/richText/view/VideoPreviewRendererWithBottomSheet';

import type { ShownAttachment } from './sortAttachments';

/** The more pictures share the row, the smaller the version that is loaded. */
const getImageAddress = (attachment: ShownAttachment, mediaCount: number) => {
  const { url, content_type, image_variants } = attachment;
  // Smaller versions of a GIF stand still.
  if (content_type === 'image/gif' || mediaCount === 1) return url;
  // Two or three media load the small version, four or more the thumbnail. If that version is
  // missing the address is empty; the full picture is not loaded instead.
  return (mediaCount < 4 ? image_variants?.small : image_variants?.thumbnail) ?? '';
};

type MediaTileProps = {
  attachment: ShownAttachment;
  /**
   * Counts all media of the bar, including those without a tile: of six, four are drawn and each
   * still gets 6.
   */
  mediaCount: number;
  onPress: () => void;
  /** Lies over the picture. */
  children?: ReactNode;
};

/** A picture or a video of the bar. The tile takes the taps, not what it shows. */
export function MediaTile({ attachment, mediaCount, onPress, children }: MediaTileProps) {
  const { url, filename, content_type, image_variants } = attachment;
  const onLongPress = useLongPress();
  // Whatever is not a video is drawn as a picture, so the caller must pass only these two kinds.
  const isVideo = content_type.includes('video');
  return (
    <TouchableOpacity
      accessibilityLabel={filename}
      accessibilityRole="button"
      onPress={onPress}
      onLongPress={onLongPress}
      style={styles.tile}
    >
      {isVideo ? (
        <VideoPreviewRendererWithBottomSheet
          tnode={{
            attributes: {
              src: url,
              thumbnail: image_variants?.thumbnail ?? '',
              disabled: 'true',
            },
          }}
        />
      ) : (
        <ImageRenderer
          tnode={{ attributes: { src: getImageAddress(attachment, mediaCount), disabled: 'true' } }}
        />
      )}
      {children && <View style={styles.overlay}>{children}</View>}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  tile: { flex: 1, borderRadius: 6, overflow: 'hidden' },
  overlay: {
    ...StyleSheet.absoluteFill,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: '#00000080',
  },
});
