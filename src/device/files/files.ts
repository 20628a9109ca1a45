import { randomUUID } from 'expo-crypto';
import { File, Paths } from 'expo-file-system';
import { getInfoAsync } from 'expo-file-system/legacy';

import type { Files } from './types';

export const fileExists: Files['fileExists'] = async (uri) => new File(uri).exists;

export const getFileMd5: Files['getFileMd5'] = async (uri, limit) => {
  const { exists, size, name, type } = new File(uri);
  if (!exists || size > limit) return { exists, size, md5: '' };
  // The library's newer function would read the file on the thread that also answers the member's
  // touch.
  const info = await getInfoAsync(uri, { md5: true });
  return { exists, size, md5: (info.exists && info.md5) || '', name, type };
};

export const copyPicked: Files['copyPicked'] = async (uri, signal) => {
  if (!uri.startsWith('content:')) return uri;
  const copy = new File(Paths.cache, `picked-${randomUUID()}`);
  // A cloud's document comes down only now. The other libraries would let the whole app wait for it.
  const { default: BlobUtil } = await import('react-native-blob-util');
  try {
    await BlobUtil.fs.cp(uri, copy.uri);
    // The library can't end a copy before.
    if (signal.aborted) throw new Error('The copy was called off');
  } catch (error) {
    await deleteFile(copy.uri);
    throw error;
  }
  return copy.uri;
};

export const deleteFile: Files['deleteFile'] = async (uri) => {
  const file = new File(uri);
  if (file.exists) file.delete();
};

export const deletePickedCopy: Files['deletePickedCopy'] = async (uri) => {
  if (uri.startsWith(Paths.cache.uri)) await deleteFile(uri);
};
