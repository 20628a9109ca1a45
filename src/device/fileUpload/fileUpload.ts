/*
 * Sends a file by PUT through Expo's upload task and rejects unless the storage answers with 200
 * to 299.
 */
import { File, UploadTask } from 'expo-file-system';

import type { UploadFile } from './types';

export const uploadFile: UploadFile = async ({ uri, url, headers, signal, onProgress }) => {
  const task = new UploadTask(new File(uri), url, {
    httpMethod: 'PUT',
    headers,
    signal,
    // A share of the whole: 512 of 2048 bytes gives 0.25.
    onProgress: ({ bytesSent, totalBytes }) => onProgress(bytesSent / totalBytes),
  });
  const { status } = await task.uploadAsync();
  if (status < 200 || status > 299) throw new Error(`The storage answered ${status}`);
};
