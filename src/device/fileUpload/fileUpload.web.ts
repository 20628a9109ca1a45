/*
 * Reads the picked file, sends it by PUT and turns the request's events into a promise.
 */
import { readFile } from '../files/browserFiles';
import type { UploadFile } from './types';

export const uploadFile: UploadFile = async ({ uri, url, headers, signal, onProgress }) => {
  const content = await readFile(uri);
  await new Promise<void>((resolve, reject) => {
    // `fetch` tells no progress.
    const request = new XMLHttpRequest();
    request.open('PUT', url);
    // Headers can be set only after `open` and before `send`.
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    request.upload.onprogress = ({ loaded, total }) => onProgress(loaded / total);
    // Comes after success, failure and abort alike, so the promise settles each time; without an
    // answer the status is 0.
    request.onloadend = () => {
      const { status } = request;
      if (status >= 200 && status <= 299) resolve();
      else reject(new Error(status ? `The storage answered ${status}` : 'The storage is silent'));
    };
    // A signal aborted while the file was being read won't fire again, hence the check before
    // sending.
    signal.addEventListener('abort', () => request.abort());
    // The browser makes a header of a content's type; a slice has none.
    if (signal.aborted) reject(new Error('The upload was called off'));
    else request.send(content.slice());
  });
};
