import { StyleSheet, View } from 'react-native';

import { PlayIcon } from '@/components/icons/PlayIcon';
import { LazyImage } from '@/components/images/LazyImage';
import { useTheme } from '@/components/theme/useTheme';
import { useVideoFrame } from '@/richText/view/video/useVideoFrame';

import { RemoveButton } from './RemoveButton';
import { TILE_HEIGHT, type TileProps } from './tile';
import { UploadBadge } from './UploadBadge';

/** A picture or a video that goes with what a member writes. */
export function ImageAttachmentPreview({
  file,
  index,
  onPressRemoveAttachment,
  onPressRetry,
}: TileProps) {
  const { id, type, uri, isUploading } = file;
  const { background } = useTheme();
  const isVideo = type === 'video';
  const videoFrame = useVideoFrame(uri, isVideo);
  return (
    <View style={styles.tile}>
      <LazyImage
        accessibilityLabel={`Media Attachment ${index}`}
        source={{ uri: isVideo ? videoFrame : uri }}
        style={[styles.picture, { backgroundColor: background.tertiary }]}
      />
      {isUploading ? (
        <UploadBadge file={file} onPressRetry={onPressRetry} />
      ) : (
        isVideo && (
          <View style={styles.play}>
            <PlayIcon color="white" size={10} />
          </View>
        )
      )}
      <RemoveButton right={-9} onPress={() => onPressRemoveAttachment(id)} />
    </View>
  );
}

const PLAY_SIDE = 20;

const styles = StyleSheet.create({
  tile: { width: TILE_HEIGHT, height: TILE_HEIGHT },
  picture: { width: '100%', height: '100%', borderRadius: 10 },
  play: {
    position: 'absolute',
    top: 16,
    left: 20,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    width: PLAY_SIDE,
    height: PLAY_SIDE,
    borderRadius: PLAY_SIDE / 2,
    backgroundColor: '#00000099',
  },
});
