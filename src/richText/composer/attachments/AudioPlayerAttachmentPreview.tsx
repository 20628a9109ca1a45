import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { AudioPlayer } from '@/richText/view/AudioPlayer';

import { RemoveButton } from './RemoveButton';
import { type TileProps, tileStyles } from './tile';
import { UploadBadge } from './UploadBadge';

/** A voice note that goes with what a member writes; it can be heard before it is sent. */
export function AudioPlayerAttachmentPreview({
  file,
  onPressRemoveAttachment,
  onPressRetry,
}: TileProps) {
  const { border } = useTheme();
  const { id, uri, isUploading, hasFailed } = file;
  return (
    <View style={[tileStyles.card, styles.card, { borderColor: border.primary }]}>
      {hasFailed && <UploadBadge file={file} onPressRetry={onPressRetry} style={styles.badge} />}
      <View style={styles.player}>
        <AudioPlayer
          audioUrl={uri}
          isUploadingPreview={isUploading && !hasFailed}
          shouldShowPlaybackSpeed={false}
        />
      </View>
      <RemoveButton right={-8} onPress={() => onPressRemoveAttachment(id)} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: 200 },
  player: { flex: 1 },
  badge: { position: 'relative', top: 0, left: 0 },
});
