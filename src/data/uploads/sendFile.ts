import { fetchRequest } from '@/api/fetchRequest';
import { getDirectUploadUrl } from '@/api/urls/services';
import { getFileMd5 } from '@/device/files/files';
import type { FileDetails } from '@/device/files/types';
import { uploadFile } from '@/device/fileUpload/fileUpload';

import type { ComposerAttachment, DirectUploadRequest, DirectUploadResponse } from './records';

/** 75 MiB. */
export const MAX_FILE_SIZE = 78_643_200;

/** Throttles the reports, as the ring that shows them moves once a second at most. */
const PROGRESS_INTERVAL_MS = 1500;

export class FileTooLargeError extends Error {}

export type Sending = {
  signal: AbortSignal;
  /** Takes the percentage. */
  onProgress: (progress: number) => void;
  /** Takes the address of the copy that a picked file has become; another try starts from there. */
  onCopied: (uri: string) => void;
};

/** Announces a local file to the platform and takes its bytes to the storage. */
export async function sendFile(
  uri: string,
  attachment: ComposerAttachment,
  { signal, onProgress }: Sending,
): Promise<DirectUploadResponse> {
  const file = await getFileMd5(uri, MAX_FILE_SIZE);
  onProgress(25);
  if (!file.exists) throw new Error('The file is gone');
  if (file.size > MAX_FILE_SIZE) throw new FileTooLargeError();
  onProgress(50);
  if (signal.aborted) throw new Error('The upload was called off');
  const answer = await fetchRequest<DirectUploadResponse>(
    getDirectUploadUrl(),
    {
      method: 'POST',
      body: JSON.stringify({ blob: describe(attachment, file) }),
      isAnswer: ({ direct_upload }) => Boolean(direct_upload),
    },
    true,
  );
  onProgress(75);

  const { url, headers } = answer.direct_upload;
  let lastReport = Date.now();
  const reportPart = (part: number) => {
    if (Date.now() - lastReport < PROGRESS_INTERVAL_MS) return;
    lastReport = Date.now();
    onProgress(75 + Math.floor(24 * part));
  };
  await uploadFile({ uri, url, headers, signal, onProgress: reportPart });
  onProgress(99);
  return answer;
}

function describe(
  { type, name, mimeType, duration }: ComposerAttachment,
  file: FileDetails,
): DirectUploadRequest {
  const contentType = file.type || mimeType || 'application/octet-stream';
  return {
    filename: name || file.name || contentType.replace(/;.*/, '').replace('/', '.'),
    byte_size: file.size,
    checksum: toBase64(file.md5),
    content_type: contentType,
    ...(type === 'audio' && { metadata: { voice_message: true, duration: duration ?? 0 } }),
  };
}

const toBase64 = (hexadecimal: string) =>
  btoa(hexadecimal.replace(/../g, (byte) => String.fromCharCode(parseInt(byte, 16))));
