import { getDocumentAsync } from 'expo-document-picker';

import { copyPicked } from '../files/files';
import { showToast } from '../toast/showToast';
import { pickDocument, pickImages, pickMedia } from './filePicker';
import { openMediaLibrary } from './mediaLibrary';

jest.mock('expo-document-picker');
jest.mock('../files/files');
jest.mock('../toast/showToast');
jest.mock('./mediaLibrary', () => ({ openMediaLibrary: jest.fn() }));

beforeEach(() => jest.clearAllMocks());

test('what can be read is given, and the rest is named', async () => {
  jest.mocked(openMediaLibrary).mockResolvedValue([
    { uri: 'a', type: 'image', width: 4, height: 3 },
    { uri: 'b', type: 'image', width: 0, height: 0, fileName: 'broken.png' },
    { uri: 'c', type: 'video', width: 0, height: 0 },
    { uri: 'd', width: 0, height: 0, fileName: 'notes.txt' },
  ]);
  expect((await pickMedia()).map(({ uri }) => uri)).toEqual(['a', 'c']);
  expect(showToast).toHaveBeenCalledWith('Could not read broken.png, notes.txt.');
});

test('a phone that gives nothing says so', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.mocked(openMediaLibrary).mockRejectedValue(new Error('Failed to read a file'));
  expect(await pickImages(3)).toEqual([]);
  expect(showToast).toHaveBeenCalledTimes(1);
});

test('a document comes as a copy, or is said to be out of reach', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const document = { uri: 'content://cloud/1', name: 'plan.pdf', lastModified: 0 };
  jest.mocked(getDocumentAsync).mockResolvedValue({ canceled: false, assets: [document] });
  jest.mocked(copyPicked).mockResolvedValueOnce('copy').mockRejectedValueOnce(new Error('Offline'));
  expect(await pickDocument()).toMatchObject({ uri: 'copy', name: 'plan.pdf' });
  expect(showToast).not.toHaveBeenCalled();
  expect(await pickDocument()).toBeUndefined();
  expect(showToast).toHaveBeenCalledTimes(1);
});
