import { Directory, File, Paths } from 'expo-file-system';
import { deleteAsync } from 'expo-file-system/legacy';

import { deletePickedCopy, emptyCache } from './files';

jest.mock('expo-file-system/legacy');

test.each([
  ['the copy of a picked film', Paths.cache, false],
  ["a file of the member's own", Paths.document, true],
])('%s', async (_case, folder, staysThere) => {
  const file = new File(folder, 'film.mp4');
  file.create({ intermediates: true });
  await deletePickedCopy(file.uri);
  expect(file.exists).toBe(staysThere);
  await deletePickedCopy(file.uri);
});

test('signing out leaves nothing in the cache, and all the rest', async () => {
  const files = [Paths.cache, Paths.document].map((folder) => new File(folder, 'former/answer'));
  files.forEach((file) => file.create({ intermediates: true }));
  jest.mocked(deleteAsync).mockImplementation(async (uri) => new Directory(uri).delete());
  await emptyCache();
  expect(files.map(({ exists }) => exists)).toEqual([false, true]);
});
