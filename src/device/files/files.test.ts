import { File, Paths } from 'expo-file-system';

import { deletePickedCopy } from './files';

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
