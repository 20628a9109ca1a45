import { randomUUID } from 'expo-crypto';
import { Directory, File, FileMode, Paths } from 'expo-file-system';
import { downloadAsync } from 'expo-file-system/legacy';

import type { FileSaving } from './types';

const CHUNK_SIZE = 1024 * 1024;

export const chooseFolder: FileSaving['chooseFolder'] = async () => {
  try {
    return (await Directory.pickDirectoryAsync()).uri;
  } catch {
    return null;
  }
};

export const downloadFile: FileSaving['downloadFile'] = async (url, headers) => {
  const target = new File(Paths.cache, `download-${randomUUID()}`);
  // The newer download function keeps the answer's headers to itself.
  const answer = await downloadAsync(url, target.uri, { headers });
  if (answer.status < 200 || answer.status > 299) {
    target.delete();
    throw new Error(`The server answered ${answer.status}`);
  }
  return { uri: answer.uri, contentType: readContentType(answer.headers) };
};

/** Android leaves the answer's own field for it empty. Servers write the name as they like. */
const readContentType = (headers: Record<string, string>) =>
  Object.entries(headers).find(([name]) => name.toLowerCase() === 'content-type')?.[1] ??
  'application/octet-stream';

export const saveToFolder: FileSaving['saveToFolder'] = async (folder, file, name) => {
  const source = new File(file.uri);
  const target = new Directory(folder).createFile(name, file.contentType);
  const reader = source.open(FileMode.ReadOnly);
  const writer = target.open(FileMode.WriteOnly);
  try {
    // In pieces, so that a long video neither fills the memory nor holds up the interface.
    let chunk = reader.readBytes(CHUNK_SIZE);
    while (chunk.length > 0) {
      writer.writeBytes(chunk);
      await new Promise((resolve) => setTimeout(resolve));
      chunk = reader.readBytes(CHUNK_SIZE);
    }
  } finally {
    reader.close();
    writer.close();
    source.delete();
  }
};
