import { StyleSheet, View } from 'react-native';

import { Button, ButtonSizes } from '@/components/buttons/Button';
import { Display } from '@/components/typography/Display';
import type { ComposerAttachment } from '@/data/uploads/records';
import { useUploadAttachments } from '@/data/uploads/useUploadAttachments';

import { Sample } from '../Sample';
import { voiceNote } from '../sampleMedia';

const original = { url: '/media/photos/hills.webp', width: '1200', height: '800' };
const gif = { id: 'hills', title: 'Hills', images: { original, fixed_width: original } };

/** The state of a composer's attachments as it is. Needs a signed-in member. */
export function Section() {
  const uploads = useUploadAttachments('signed', 'uploads');
  const { attachments, removeAttachment, retryUpload, sgidsToUpload, isUploading } = uploads;
  const attachVoiceNote = async () => {
    const recording = await (await fetch(voiceNote)).blob();
    uploads.attachVoiceNote(URL.createObjectURL(recording), 7000);
  };

  return (
    <Sample name="useUploadAttachments">
      <View style={styles.row}>
        <Action title="Images" onPress={() => void uploads.attachImage()} />
        <Action title="Document" onPress={() => void uploads.attachFile()} />
        <Action title="Voice note" onPress={() => void attachVoiceNote()} />
        <Action title="GIF" onPress={() => uploads.uploadGif(gif)} />
        <Action title="Reset" onPress={uploads.reset} />
      </View>
      {attachments.map((attachment) => (
        <View key={attachment.id} role="listitem" style={styles.row}>
          <Display textAlign="left">{describe(attachment)}</Display>
          <Action title="Remove" onPress={() => removeAttachment(attachment.id)} />
          {attachment.hasFailed && (
            <Action title="Try again" onPress={() => retryUpload(attachment.id)} />
          )}
        </View>
      ))}
      <Display textAlign="left">
        {isUploading ? 'Uploading…' : `Ready: ${sgidsToUpload.join(', ') || 'nothing'}`}
      </Display>
    </Sample>
  );
}

const describe = ({ type, name, fileName, progress, hasFailed, isUploaded }: ComposerAttachment) =>
  `${name ?? fileName ?? type}: ${isUploaded ? 'uploaded' : hasFailed ? 'failed' : `${progress} %`}`;

const Action = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Button title={title} size={ButtonSizes.small} hasFlexibleWidth onPress={onPress} />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
});
