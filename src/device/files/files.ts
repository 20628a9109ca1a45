import { File, Paths } from 'expo-file-system';
import { getInfoAsync } from 'expo-file-system/legacy';

import type { Files } from './types';

export const fileExists: Files['fileExists'] = async (uri) => new File(uri).exists;

export const getFileMd5: Files['getFileMd5'] = async (uri) => {
  // The library's newer function would read the file on the thread that also answers the member's
  // touch.
  const info = await getInfoAsync(uri, { md5: true });
  if (!info.exists) return { exists: false, size: 0, md5: '' };
  const { name, type } = new File(uri);
  return { exists: true, size: info.size, md5: info.md5 ?? '', name, type };
};

export const deleteFile: Files['deleteFile'] = async (uri) => {
  const file = new File(uri);
  if (file.exists) file.delete();
};

export const deletePickedCopy: Files['deletePickedCopy'] = async (uri) => {
  if (uri.startsWith(Paths.cache.uri)) await deleteFile(uri);
};
