import { use, useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { AnimatedCircularProgress } from '@/components/progress/AnimatedCircularProgress';
import type { ComposerAttachment, UploadAttachments } from '@/data/uploads/records';
import { AttachmentPreviews } from '@/richText/composer/attachments/AttachmentPreviews';

import { Sample } from '../Sample';
import { loadVideo, voiceNote } from '../sampleMedia';
import { landscape } from '../samplePictures';

const loadingVideo = loadVideo();

export function Section() {
  const video = use(loadingVideo);
  const [progress, setProgress] = useState(50);

  const media = [toEntry('image', landscape.uri), toEntry('video', video)];
  const files = ['A long name that does not fit into the card.pdf', 'notes'].map((name) =>
    toEntry('file', name),
  );
  const voice = toEntry('audio', voiceNote);
  const upload = (entry: ComposerAttachment) => ({
    ...entry,
    isUploading: progress < 100,
    progress,
  });
  const fail = (entry: ComposerAttachment) => ({ ...entry, isUploading: true, hasFailed: true });
  return (
    <>
      <Sample name="Attachments on their way, and a GIF that is being fetched">
        <AttachmentPreviews uploads={toUploads(media.map(upload))} />
        <AttachmentPreviews uploads={toUploads(files.map(upload))} />
        <Button title="Move on" onPress={() => setProgress((progress + 25) % 125)} />
      </Sample>
      <Sample name="Attachments that are ready">
        <AttachmentPreviews uploads={toUploads([...media, voice])} />
        <AttachmentPreviews uploads={toUploads(files)} />
      </Sample>
      <Sample name="Uploads that failed">
        <AttachmentPreviews uploads={toUploads([...media, voice].map(fail))} />
        <AttachmentPreviews uploads={toUploads(files.map(fail))} />
      </Sample>
      <Sample name="AnimatedCircularProgress" isRow>
        {[0, 1, 60, 100].map((percentage) => (
          <AnimatedCircularProgress
            key={percentage}
            percentage={percentage}
            radius={36}
            borderWidth={8}
            color="#506CF0"
            secondaryColor="#EAEDFD"
          />
        ))}
      </Sample>
    </>
  );
}

const toEntry = (type: ComposerAttachment['type'], uri: string): ComposerAttachment => ({
  id: uri,
  uri,
  type,
  name: uri,
  isUploading: false,
  isUploaded: true,
});

const toUploads = (attachments: ComposerAttachment[]) =>
  ({
    attachments,
    removeAttachment: (id: string) => console.log('Removed', id),
    retryUpload: (id: string) => console.log('Tried again', id),
  }) satisfies Partial<UploadAttachments>;
