import { deleteFile } from '@/device/files/files';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';

import { prepareFile } from './prepareFile';
import type { ComposerAttachment } from './records';
import { FileTooLargeError, sendFile, type Sending } from './sendFile';

/**
 * Uploads an attachment and gives what changes about it then; null when it cannot stay. With the
 * key "signed" the platform's `signed_id` stands for the file, else its `attachable_sgid`.
 */
export async function uploadItem(
  attachment: ComposerAttachment,
  { attachmentKey, ...sending }: Sending & { attachmentKey?: string },
): Promise<Partial<ComposerAttachment> | null> {
  const { uri, remoteUri } = attachment;
  if (sending.signal.aborted) return null;
  try {
    const prepared = await prepareFile(attachment);
    const sent = sendFile(prepared, attachment, sending);
    const answer = await (prepared === uri ? sent : sent.finally(() => deleteFile(prepared)));
    const uploadId = attachmentKey === 'signed' ? answer.signed_id : answer.attachable_sgid;
    if (!uploadId) throw new Error('The platform gave the file no id');
    const uploaded = { isUploading: false, isUploaded: true, uploadId };
    if (!remoteUri) return uploaded;
    void deleteFile(uri);
    return { ...uploaded, progress: 100, uri: remoteUri };
  } catch (error) {
    if (error instanceof FileTooLargeError) {
      showToast(t('errors.fileMaxSize'));
      return null;
    }
    if (!sending.signal.aborted) console.warn('An upload failed:', error);
    return { hasFailed: true };
  }
}
