import { File, Paths } from 'expo-file-system';

import type { Files } from './types';

export const getFileDetails: Files['getFileDetails'] = async (uri) => {
  const { exists, size = 0, md5 = '' } = new File(uri).info({ md5: true });
  return { exists, size, md5, uri };
};

export const writeTemporaryFile: Files['writeTemporaryFile'] = async (name, content) => {
  const file = new File(Paths.cache, name);
  file.write(content);
  return file.uri;
};

export const deleteFile: Files['deleteFile'] = async (uri) => {
  const file = new File(uri);
  if (file.exists) file.delete();
};
