import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import type { ComposerAttachment, UploadAttachments } from '@/data/uploads/records';

import { AudioPlayerAttachmentPreview } from './AudioPlayerAttachmentPreview';
import { FileAttachmentPreview } from './FileAttachmentPreview';
import { ImageAttachmentPreview } from './ImageAttachmentPreview';
import type { TileProps } from './tile';

const TILES: Record<ComposerAttachment['type'], ComponentType<TileProps>> = {
  image: ImageAttachmentPreview,
  video: ImageAttachmentPreview,
  audio: AudioPlayerAttachmentPreview,
  file: FileAttachmentPreview,
};

type AttachmentPreviewsProps = {
  uploads: Pick<
    UploadAttachments,
    'attachments' | 'uploadingGifsCount' | 'removeAttachment' | 'retryUpload'
  >;
};

/** What is attached, in a row that scrolls sideways; GIFs that are still being fetched close it. */
export function AttachmentPreviews({ uploads }: AttachmentPreviewsProps) {
  const { attachments, uploadingGifsCount, removeAttachment, retryUpload } = uploads;
  const expectedGifs = Array.from({ length: uploadingGifsCount }, (_, n) => toPlaceholder(n));
  if (attachments.length + uploadingGifsCount === 0) return null;
  return (
    <Animated.ScrollView
      entering={FadeIn.duration(200)}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="always"
      style={styles.area}
      contentContainerStyle={styles.row}
    >
      {[...attachments, ...expectedGifs].map((file, index) => {
        const Tile = TILES[file.type];
        return (
          <Tile
            key={file.id}
            file={file}
            index={index}
            onPressRemoveAttachment={removeAttachment}
            onPressRetry={retryUpload}
          />
        );
      })}
    </Animated.ScrollView>
  );
}

/**
 * Stands for a GIF that is still being fetched. Its id is no attachment's, so its remove button
 * changes nothing.
 */
const toPlaceholder = (n: number): ComposerAttachment => ({
  id: `gif-upload-${n}`,
  uri: `gif-upload-${n}`,
  type: 'image',
  isUploading: true,
  isUploaded: false,
  progress: 10,
});

const styles = StyleSheet.create({
  // From edge to edge of the screen, else it would cut the remove buttons, which stick out.
  area: { marginHorizontal: -20 },
  row: { gap: 12, paddingTop: 8, paddingHorizontal: 20 },
});
