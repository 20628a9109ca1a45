import { copyPicked, deleteFile } from '@/device/files/files';
import { downloadFile } from '@/device/fileSaving/fileSaving';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';

import { prepareFile } from './prepareFile';
import type { ComposerAttachment } from './records';
import { FileTooLargeError, sendFile, type Sending } from './sendFile';

async function bringHere({ uri, remoteUri }: ComposerAttachment, { signal, onCopied }: Sending) {
  if (uri === remoteUri) return (await downloadFile(uri, {})).uri;
  const copy = await copyPicked(uri, signal);
  if (copy !== uri) onCopied(copy);
  return copy;
}

/**
 * Uploads an attachment. Gives the fields that change with it, or null when the attachment can't
 * stay.
 */
export async function uploadItem(
  attachment: ComposerAttachment,
  sending: Sending,
): Promise<Partial<ComposerAttachment> | null> {
  const { remoteUri } = attachment;
  if (sending.signal.aborted) return null;
  try {
    const uri = await bringHere(attachment, sending);
    const prepared = await prepareFile({ ...attachment, uri });
    const sent = sendFile(prepared, attachment, sending);
    const answer = await (prepared === uri ? sent : sent.finally(() => deleteFile(prepared)));
    const { signed_id: signedId, attachable_sgid: attachableSgid } = answer;
    if (!signedId || !attachableSgid) throw new Error('The platform gave the file no id');
    const uploaded = {
      isUploading: false,
      isUploaded: true,
      uploadedAt: Date.now(),
      signedId,
      attachableSgid,
    };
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
