/*
 * Answers for files that a browser knows by address. Contents come through `readFile`, and the
 * digest is built slice by slice; copying gives the same address back, and both ways of deleting
 * end in `forgetFile`.
 */
import { createMD5 } from 'hash-wasm/dist/md5.umd.min';

import { forgetFile, readFile } from './browserFiles';
import type { Files } from './types';

const SLICE_SIZE = 2 * 1024 * 1024;

/**
 * Any failure to read counts as a missing file, a timeout too.
 */
export const fileExists: Files['fileExists'] = (uri) =>
  readFile(uri).then(
    () => true,
    () => false,
  );

export const getFileMd5: Files['getFileMd5'] = async (uri, limit) => {
  const content = await readFile(uri).catch(() => null);
  if (!content) return { exists: false, size: 0, md5: '' };
  const name = content instanceof File ? content.name : undefined;
  return {
    exists: true,
    size: content.size,
    md5: content.size > limit ? '' : await digest(content),
    name,
    type: content.type,
  };
};

/** In slices, between which the page can draw. */
async function digest(content: Blob): Promise<string> {
  // Each call needs its own hasher, because the loop awaits between updates and two digests may
  // overlap.
  const hasher = await createMD5();
  for (let start = 0; start < content.size; start += SLICE_SIZE) {
    // `slice` stops at the end of the blob, so 5 MiB give slices of 2, 2 and 1 MiB.
    const slice = content.slice(start, start + SLICE_SIZE);
    hasher.update(new Uint8Array(await slice.arrayBuffer()));
  }
  return hasher.digest();
}

export const copyPicked: Files['copyPicked'] = async (uri) => uri;

export const deleteFile: Files['deleteFile'] = async (uri) => forgetFile(uri);

export const deletePickedCopy = deleteFile;
