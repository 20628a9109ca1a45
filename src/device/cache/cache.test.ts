/*
 * Puts one file in the cache and one among the documents, empties the cache and expects only the
 * second to survive.
 */
import { Directory, File, Paths } from 'expo-file-system';
import { deleteAsync } from 'expo-file-system/legacy';

import { emptyCache } from './cache';

jest.mock('expo-file-system/legacy');

test('signing out leaves nothing in the cache, and all the rest', async () => {
  const files = [Paths.cache, Paths.document].map((folder) => new File(folder, 'former/answer'));
  files.forEach((file) => file.create({ intermediates: true }));
  // The mock really deletes, so that `exists` below tells the truth.
  jest.mocked(deleteAsync).mockImplementation(async (uri) => new Directory(uri).delete());
  await emptyCache();
  expect(files.map(({ exists }) => exists)).toEqual([false, true]);
});
