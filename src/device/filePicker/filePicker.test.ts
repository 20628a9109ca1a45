/*
 * Feeds the picker a mixed selection and then a failure in place of the media library, and checks
 * both what callers get and what the user is told.
 */
import { showToast } from '../toast/showToast';
import { pickImages, pickMedia } from './filePicker';
import { openMediaLibrary } from './mediaLibrary';

jest.mock('../toast/showToast');
jest.mock('./mediaLibrary', () => ({ openMediaLibrary: jest.fn() }));

// Without this the toast of the first test would count in the second.
beforeEach(() => jest.clearAllMocks());

test('what can be read is given, and the rest is named', async () => {
  jest.mocked(openMediaLibrary).mockResolvedValue([
    { uri: 'a', type: 'image', width: 4, height: 3 },
    { uri: 'b', type: 'image', width: 0, height: 0, fileName: 'broken.png' },
    { uri: 'c', type: 'video', width: 0, height: 0 },
    { uri: 'd', width: 0, height: 0, fileName: 'notes.txt' },
  ]);
  // The video stays although its width is 0, as only images need a size; "d" goes because it has
  // no type.
  expect((await pickMedia()).map(({ uri }) => uri)).toEqual(['a', 'c']);
  expect(showToast).toHaveBeenCalledWith('Could not read broken.png, notes.txt.');
});

test('a phone that gives nothing says so', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.mocked(openMediaLibrary).mockRejectedValue(new Error('Failed to read a file'));
  expect(await pickImages(3)).toEqual([]);
  expect(showToast).toHaveBeenCalledTimes(1);
});
