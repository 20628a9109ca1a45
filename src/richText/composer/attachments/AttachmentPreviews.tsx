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
  uploads: Pick<UploadAttachments, 'attachments' | 'removeAttachment' | 'retryUpload'>;
};

/** What is attached, in a row that scrolls sideways. */
export function AttachmentPreviews({ uploads }: AttachmentPreviewsProps) {
  const { attachments, removeAttachment, retryUpload } = uploads;
  if (attachments.length === 0) return null;
  return (
    <Animated.ScrollView
      entering={FadeIn.duration(200)}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="always"
      style={styles.area}
      contentContainerStyle={styles.row}
    >
      {attachments.map((file, index) => {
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

const styles = StyleSheet.create({
  // From edge to edge of the screen, else it would cut the remove buttons, which stick out.
  area: { marginHorizontal: -20 },
  row: { gap: 12, paddingTop: 8, paddingHorizontal: 20 },
});
