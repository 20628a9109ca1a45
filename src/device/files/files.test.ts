/*
 * Checks what `copyPicked` and `deletePickedCopy` leave on disk. A mock takes the place of the
 * native copy and creates the target file itself, so every case ends with something to clean up.
 */
import { File, Paths } from 'expo-file-system';

import { copyPicked, deletePickedCopy } from './files';

/**
 * The prefix `mock` is required: jest lifts `jest.mock` above the imports and lets its factory use
 * only outer variables named so.
 */
const mockCopy = jest.fn();
jest.mock('react-native-blob-util', () => ({ fs: { cp: mockCopy } }));

test.each([
  ['that fails', () => Promise.reject(new Error('Offline'))],
  ['that was called off', async () => {}],
])('a copy %s leaves nothing behind', async (_case, end) => {
  const controller = new AbortController();
  let copy = new File(Paths.cache, 'none');
  mockCopy.mockImplementation((_from, to) => {
    copy = new File(to);
    copy.create({ intermediates: true });
    // Both cases abort, but only the one whose copy resolves gets as far as the check of the
    // signal.
    controller.abort();
    return end();
  });
  await expect(copyPicked('content://cloud/1', controller.signal)).rejects.toThrow();
  // Proves that the mock replaced the placeholder `none`, which wouldn't exist either.
  expect(copy.uri).toContain('picked-');
  expect(copy.exists).toBe(false);
});

test.each([
  ['the copy of a picked film', Paths.cache, false],
  ["a file of the member's own", Paths.document, true],
])('%s', async (_case, folder, staysThere) => {
  const file = new File(folder, 'film.mp4');
  file.create({ intermediates: true });
  await deletePickedCopy(file.uri);
  expect(file.exists).toBe(staysThere);
  // In the first case the file is gone by now, and a second call must not throw.
  await deletePickedCopy(file.uri);
});
