import { File, Paths } from 'expo-file-system';

import { saveToFolder } from './fileSaving';

test('a file of several pieces arrives whole, and its copy in the app goes', async () => {
  const source = new File(Paths.cache, 'download-1');
  const bytes = Uint8Array.from({ length: 9_000_000 }, (_, index) => index % 251);
  source.create({ intermediates: true });
  source.write(bytes);

  const contentType = 'video/mp4';
  await saveToFolder(Paths.document.uri, { uri: source.uri, contentType }, 'talk.mp4');

  const saved = new File(Paths.document, 'talk.mp4');
  expect(Buffer.from(saved.bytesSync()).equals(Buffer.from(bytes))).toBe(true);
  expect(source.exists).toBe(false);
});
