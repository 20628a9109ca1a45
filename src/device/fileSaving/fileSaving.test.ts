/*
 * Saves files from the cache in both ways the phone knows: into the shared downloads, where the
 * media store is mocked, and into a chosen folder, where the bytes are compared.
 */
import { File, Paths } from 'expo-file-system';
import { Platform } from 'react-native';

import { chooseFolder, saveToFolder } from './fileSaving';

/**
 * Jest lifts `jest.mock` above this line and lets its factory use outer variables only if their
 * names begin with "mock".
 */
const mockCopy = jest.fn();
jest.mock('react-native-blob-util', () => ({ MediaCollection: { copyToMediaStore: mockCopy } }));

test('a file lands among the downloads without a question, and its copy in the app goes', async () => {
  // 29 is the lowest version for which `chooseFolder` opens no dialog.
  jest.spyOn(Platform, 'Version', 'get').mockReturnValueOnce(29);
  const source = new File(Paths.cache, 'download-2');
  source.create({ intermediates: true });
  const folder = await chooseFolder();
  await saveToFolder(folder!, { uri: source.uri, contentType: 'text/plain' }, 'notes.txt');
  const entry = { name: 'notes.txt', mimeType: 'text/plain', parentFolder: '' };
  expect(mockCopy).toHaveBeenCalledWith(entry, 'Download', source.uri);
  expect(source.exists).toBe(false);
});

test('on an older phone a file of several pieces arrives whole in the chosen folder, and its copy in the app goes', async () => {
  const source = new File(Paths.cache, 'download-1');
  // With pieces of 4,194,304 bytes this takes three, the last of 611,392. The pattern repeats
  // every 251 bytes, which doesn't divide a piece, so swapped pieces would show.
  const bytes = Buffer.alloc(
    9_000_000,
    Uint8Array.from({ length: 251 }, (_, index) => index),
  );
  source.create({ intermediates: true });
  source.write(bytes);

  const contentType = 'video/mp4';
  await saveToFolder(Paths.document.uri, { uri: source.uri, contentType }, 'talk.mp4');

  const saved = new File(Paths.document, 'talk.mp4');
  expect(Buffer.from(saved.bytesSync()).equals(bytes)).toBe(true);
  expect(source.exists).toBe(false);
});
