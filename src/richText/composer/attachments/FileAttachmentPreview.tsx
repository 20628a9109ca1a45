import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { FileSummary } from '@/richText/view/FileSummary';

import { getFileIcon, getFileTypeLabel } from './fileType';
import { RemoveButton } from './RemoveButton';
import { type TileProps, tileStyles } from './tile';
import { UploadBadge } from './UploadBadge';

/** A document that goes with what a member writes. */
export function FileAttachmentPreview({
  file,
  index,
  onPressRemoveAttachment,
  onPressRetry,
}: TileProps) {
  const { border } = useTheme();
  const { id, name = '', isUploading } = file;
  return (
    <View
      role="group"
      accessibilityLabel={`File Attachment ${index}`}
      style={[tileStyles.card, styles.card, { borderColor: border.primary }]}
    >
      <FileSummary
        icon={
          isUploading ? (
            <UploadBadge file={file} onPressRetry={onPressRetry} style={styles.badge} />
          ) : (
            getFileIcon(name, { color: 'white', size: 26 })
          )
        }
        name={name}
        details={getFileTypeLabel(name)}
      />
      <RemoveButton right={-9} onPress={() => onPressRemoveAttachment(id)} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: 280 },
  // The box of the icon centres it.
  badge: { position: 'relative', top: 0, left: 0 },
});
