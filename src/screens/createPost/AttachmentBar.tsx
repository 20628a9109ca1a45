import { StyleSheet, View } from 'react-native';

import { column } from '@/components/containers/column';
import { AttachIcon } from '@/components/icons/AttachIcon';
import { ImageIcon } from '@/components/icons/ImageIcon';
import { MicIcon } from '@/components/icons/MicIcon';
import type { UploadAttachments } from '@/data/uploads/records';
import { AttachmentPreviews } from '@/richText/composer/attachments/AttachmentPreviews';
import { AttachmentButton } from '@/richText/composer/toolbar/AttachmentButton';
import { usePressLock } from '@/richText/composer/toolbar/usePressLock';

type AttachmentBarProps = {
  uploads: UploadAttachments;
  /** Left out, no voice notes can be recorded. */
  onPressMicrophone?: () => void;
};

/** The files of a new post, and the buttons that add some. */
export function AttachmentBar({ uploads, onPressMicrophone }: AttachmentBarProps) {
  const { isLocked, lockAfter } = usePressLock();
  const button = { padding: 12, disabled: isLocked };
  return (
    <>
      <View style={styles.previews}>
        <AttachmentPreviews uploads={uploads} />
      </View>
      <View style={styles.buttons}>
        <AttachmentButton
          {...button}
          Icon={ImageIcon}
          accessibilityLabel="Attach Image"
          onPress={lockAfter(uploads.attachImage)}
        />
        <AttachmentButton
          {...button}
          Icon={AttachIcon}
          accessibilityLabel="Attach File"
          onPress={lockAfter(uploads.attachFile)}
        />
        {onPressMicrophone && (
          <AttachmentButton
            {...button}
            Icon={MicIcon}
            accessibilityLabel="Attach Voice Message"
            onPress={lockAfter(onPressMicrophone)}
          />
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  previews: { ...column, paddingHorizontal: 20 },
  buttons: { ...column, flexDirection: 'row', paddingLeft: 8 },
});
