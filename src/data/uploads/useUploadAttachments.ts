import { useEffect, useEffectEvent, useState } from 'react';

import { addBreadcrumb, captureException } from '@/config/crashReporting/crashReporting';
import { pickDocument, pickMedia } from '@/device/filePicker/filePicker';
import { downloadFile } from '@/device/fileSaving/fileSaving';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';

import { pickForDraft, takePickedForDraft } from './pickForDraft';
import type { UploadAttachments } from './records';
import { useUploads } from './useUploads';

/**
 * The attachments of one composer or form. With the key "signed" requests reference them by
 * `signed_id`, with any other or none by `attachable_sgid`. They stay with the draft of `draftKey`.
 */
export function useUploadAttachments(attachmentKey?: string, draftKey?: string): UploadAttachments {
  const { attachments, addAttachments, ...actions } = useUploads(attachmentKey, draftKey);
  const [isAttachingFile, setIsAttachingFile] = useState(false);
  const [uploadingGifsCount, setUploadingGifsCount] = useState(0);

  const pick = <Picked>(open: () => Promise<Picked>) => {
    setIsAttachingFile(true);
    return open().finally(() => setIsAttachingFile(false));
  };

  const attachPicked = useEffectEvent(async (key: string) => {
    const picked = await takePickedForDraft(key);
    if (picked.length > 0) addAttachments(picked);
  });
  useEffect(() => {
    if (draftKey) attachPicked(draftKey).catch(captureException);
  }, [draftKey]);

  return {
    ...actions,
    attachments,
    sgidsToUpload: [...new Set(attachments.flatMap(({ uploadId }) => uploadId ?? []))],
    isUploading: attachments.some(({ isUploading }) => isUploading),
    isAttachingFile,
    uploadingGifsCount,

    async attachImage() {
      const picked = await pick(() => (draftKey ? pickForDraft(draftKey) : pickMedia()));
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

    attachMultipleImagesForPostImage: (images) =>
      addAttachments(images.map((image, order) => ({ ...image, order, type: 'image' }))),
  };
}
