import { useIsMutating } from '@tanstack/react-query';
import { useEffect } from 'react';

import { useMutate } from '@/api/query/useMutation';
import { addBreadcrumb, captureException } from '@/config/crashReporting/crashReporting';
import { useDraft } from '@/data/writing/store';
import { getShown } from '@/data/writing/written';
import { pickDocument } from '@/device/filePicker/filePicker';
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
  const attachments = useDraft(place, (draft) => getShown(draft).files) ?? NONE;
  const addAttachments = (files: NewAttachment[]) => attachFiles(place, files);
  const mutationKey = ['pick-file', place];
  const pick = useMutate((attach: () => Promise<void>) => attach(), { mutationKey });
  // Also when the screen is closed and opened meanwhile.
  const pickingCount = useIsMutating({ mutationKey, exact: true });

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
    isUploading: pickingCount > 0 || attachments.some(({ isUploading }) => isUploading),

    attachImage: () =>
      pick(async () => {
        const picked = await pickForDraft(place);
        addBreadcrumb({
          category: 'app.event',
          level: 'info',
          data: { uploadedFile: picked.map(({ type }) => type) },
        });
        const attached = new Set(attachments.map(({ assetId }) => assetId));
        addAttachments(picked.filter(({ assetId }) => !assetId || !attached.has(assetId)));
      }),

    attachFile: () =>
      pick(async () => {
        const file = await pickDocument();
        // Phones are full of files called "scan.pdf": only the very same is left out.
        const isSame = ({ type, name, size }: ComposerAttachment) =>
          type === 'file' && name === file?.name && size === file?.size;
        if (file && !attachments.some(isSame)) addAttachments([{ ...file, type: 'file' }]);
      }),

    attachVoiceNote: (uri, duration) => addAttachments([{ uri, duration, type: 'audio' }]),

    uploadGif: ({ title, images: { original } }) =>
      addAttachments([
        {
          type: 'image',
          uri: original.url,
          remoteUri: original.url,
          name: title ? `${title}.gif` : 'giphy.gif',
          mimeType: 'image/gif',
          width: parseInt(original.width, 10),
          height: parseInt(original.height, 10),
        },
      ]),

    removeAttachment: (id) => removeFile(place, id),
    retryUpload: (id) => retryUpload(place, id),
    reset: () => attachments.forEach(({ id }) => removeFile(place, id)),
  };
}
