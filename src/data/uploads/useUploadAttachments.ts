import { useEffect, useState } from 'react';

import { addBreadcrumb, captureException } from '@/config/crashReporting/crashReporting';
import { useDraft } from '@/data/drafts/store';
import { pickDocument } from '@/device/filePicker/filePicker';
import { downloadFile } from '@/device/fileSaving/fileSaving';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';

import { attachFiles, type NewAttachment, removeFile, retryUpload } from './draftFiles';
import { getSignedIds } from './getSignedIds';
import { pickForDraft, takePickedForDraft } from './pickForDraft';
import type { ComposerAttachment, UploadAttachments } from './records';

const NONE: ComposerAttachment[] = [];

/**
 * The attachments of what is written at a place. With the key "signed" requests reference them by
 * `signed_id`, with any other by `attachable_sgid`.
 */
export function useUploadAttachments(attachmentKey: string, place: string): UploadAttachments {
  const attachments = useDraft(place, ({ files }) => files) ?? NONE;
  const addAttachments = (files: NewAttachment[]) => attachFiles(place, files);
  const [isAttachingFile, setIsAttachingFile] = useState(false);
  const [uploadingGifsCount, setUploadingGifsCount] = useState(0);

  const pick = <Picked>(open: () => Promise<Picked>) => {
    setIsAttachingFile(true);
    return open().finally(() => setIsAttachingFile(false));
  };

  useEffect(() => {
    takePickedForDraft(place)
      .then((picked) => picked.length > 0 && attachFiles(place, picked))
      .catch(captureException);
  }, [place]);

  // One toast for all that fail together, as when the network is gone.
  const hasFailed = attachments.some((one) => one.hasFailed);
  useEffect(() => {
    if (hasFailed) showToast(t('errors.uploadFailed'));
  }, [hasFailed]);

  return {
    attachments,
    sgidsToUpload:
      attachmentKey === 'signed'
        ? getSignedIds(attachments)
        : attachments.flatMap(({ attachableSgid }) => attachableSgid ?? []),
    // Includes files that the phone is still handing over: the text must not leave without them.
    isUploading:
      isAttachingFile ||
      uploadingGifsCount > 0 ||
      attachments.some(({ isUploading }) => isUploading),
    uploadingGifsCount,

    async attachImage() {
      const picked = await pick(() => pickForDraft(place));
      addBreadcrumb({
        category: 'app.event',
        level: 'info',
        data: { uploadedFile: picked.map(({ type }) => type) },
      });
      const attached = new Set(attachments.map(({ assetId }) => assetId));
      addAttachments(picked.filter(({ assetId }) => !assetId || !attached.has(assetId)));
    },

    async attachFile() {
      const file = await pick(pickDocument);
      if (!file || attachments.some(({ type, name }) => type === 'file' && name === file.name))
        return;
      addAttachments([{ ...file, type: 'file' }]);
    },

    attachVoiceNote: (uri, duration) => addAttachments([{ uri, duration, type: 'audio' }]),

    async uploadGif({ title, images: { original } }) {
      setUploadingGifsCount((count) => count + 1);
      const file = await downloadFile(original.url, {}).catch((error: unknown) => {
        console.error('Error uploading GIF:', error);
        captureException(error);
        showToast(t('errors.somethingWentWrong'));
      });
      setUploadingGifsCount((count) => count - 1);
      if (!file) return;
      addAttachments([
        {
          type: 'image',
          uri: file.uri,
          remoteUri: original.url,
          name: title ? `${title}.gif` : 'giphy.gif',
          mimeType: 'image/gif',
          width: parseInt(original.width, 10),
          height: parseInt(original.height, 10),
        },
      ]);
    },

    removeAttachment: (id) => removeFile(place, id),
    retryUpload: (id) => retryUpload(place, id),
    reset: () => attachments.forEach(({ id }) => removeFile(place, id)),
  };
}
