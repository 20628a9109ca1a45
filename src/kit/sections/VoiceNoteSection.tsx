import { useState } from 'react';

import { Button } from '@/components/buttons/Button';
import type { ComposerAttachment } from '@/data/uploads/records';
import { AttachmentPreviews } from '@/richText/composer/attachments/AttachmentPreviews';
import { openVoiceNote } from '@/richText/composer/voiceNote/openVoiceNote';
import { VoiceNoteBar } from '@/richText/composer/voiceNote/VoiceNoteBar';

import { Sample } from '../Sample';

export function Section() {
  const [isRecording, setIsRecording] = useState(false);
  const [attachments, setAttachments] = useState<ComposerAttachment[]>([]);
  const attach = (uri: string, duration: number) => {
    setIsRecording(false);
    setAttachments([
      ...attachments,
      { id: uri, type: 'audio', uri, duration, isUploading: false, isUploaded: true },
    ]);
  };
  return (
    <Sample name="VoiceNoteBar, and what it recorded">
      <AttachmentPreviews
        uploads={{
          attachments,
          removeAttachment: (id) => setAttachments(attachments.filter((one) => one.id !== id)),
          retryUpload: () => {},
        }}
      />
      {isRecording ? (
        <VoiceNoteBar onClose={() => setIsRecording(false)} onSubmit={attach} />
      ) : (
        <Button title="Record" onPress={() => openVoiceNote(() => setIsRecording(true))} />
      )}
    </Sample>
  );
}
