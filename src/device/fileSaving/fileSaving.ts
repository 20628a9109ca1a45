import { randomUUID } from 'expo-crypto';
import { Directory, File, FileMode, Paths } from 'expo-file-system';
import { createDownloadResumable } from 'expo-file-system/legacy';
import { Platform } from 'react-native';

import type { DownloadedFile, FileSaving } from './types';

const CHUNK_SIZE = 4 * 1024 * 1024;

/** Stands for the folder that all apps share for it. */
const DOWNLOADS = 'downloads';

/** The first release, Android 10, in which an app may add to that folder without being allowed to read it. */
const FIRST_WITH_DOWNLOADS = 29;

export const chooseFolder: FileSaving['chooseFolder'] = async () => {
  if (Number(Platform.Version) >= FIRST_WITH_DOWNLOADS) return DOWNLOADS;
  try {
    return (await Directory.pickDirectoryAsync()).uri;
  } catch {
    return null;
  }
};

export const downloadFile: FileSaving['downloadFile'] = async (url, headers) => {
  const target = new File(Paths.cache, `download-${randomUUID()}`);
  // Newer functions keep the answer's headers to themselves; the library's plain `downloadAsync`
  // never ends when the line is cut.
  const answer = await createDownloadResumable(url, target.uri, { headers }).downloadAsync();
  if (!answer) throw new Error('The download was called off');
  if (answer.status < 200 || answer.status > 299) {
    target.delete();
    throw new Error(`The server answered ${answer.status}`);
  }
  return { uri: answer.uri, contentType: readContentType(answer.headers) };
};

/** Android leaves the answer's own field for it empty. Servers write the name as they like. */
const readContentType = (headers: Record<string, string>) =>
  Object.entries(headers)
    .find(([name]) => name.toLowerCase() === 'content-type')?.[1]
    .split(';', 1)[0] ?? 'application/octet-stream';

export const saveToFolder: FileSaving['saveToFolder'] = (folder, file, name) =>
  folder === DOWNLOADS ? saveToDownloads(file, name) : saveToChosenFolder(folder, file, name);

/** The system finds a free name by itself. */
async function saveToDownloads({ uri, contentType: mimeType }: DownloadedFile, name: string) {
  const { default: BlobUtil } = await import('react-native-blob-util');
  try {
    const entry = { name, mimeType, parentFolder: '' };
    await BlobUtil.MediaCollection.copyToMediaStore(entry, 'Download', uri);
  } finally {
    new File(uri).delete();
  }
}

async function saveToChosenFolder(folder: string, file: DownloadedFile, name: string) {
  const source = new File(file.uri);
  const target = new Directory(folder).createFile(name, file.contentType);
  const reader = source.open(FileMode.ReadOnly);
  try {
    // In pieces, so that a long video neither fills the memory nor holds up the interface. Each opens
    // the target anew: the library lets the system close a file that is kept open for writing.
    let chunk = reader.readBytes(CHUNK_SIZE);
    while (chunk.length > 0) {
      target.write(chunk, { append: true });
      await new Promise((resolve) => setTimeout(resolve));
      chunk = reader.readBytes(CHUNK_SIZE);
    }
  } finally {
    reader.close();
    source.delete();
  }
}
