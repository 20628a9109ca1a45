import AsyncStorage from '@react-native-async-storage/async-storage';

import { setStorageData } from '@/api/storage';

import { getImagePostPlace, getPostPlace } from './places';
import { getDraft, readDraft } from './store';

test('posts that a former release has kept come back, each in one community', async () => {
  const file = { id: 'a', type: 'file', uri: 'a', isUploading: false, isUploaded: true };
  await setStorageData('post-draft', { postName: 'News', postBody: 'Half', spaceId: '7' });
  await setStorageData('post-draft-files', [{ ...file, uploadId: 'X' }]);
  await setStorageData('image-post-2', { postBody: 'Words', space: { id: 8 }, topics: [] });
  await readDraft(getPostPlace(1));
  expect(getDraft(getPostPlace(1))).toMatchObject({
    text: 'Half',
    files: [{ id: 'a', attachableSgid: 'X' }],
    post: { title: 'News', spaceId: 7 },
  });
  expect(await AsyncStorage.getItem('draft post-1')).toContain('Half');

  await readDraft(getPostPlace(2));
  expect(getDraft(getPostPlace(2))).toMatchObject({ text: '', files: [] });
  await readDraft(getImagePostPlace(2));
  expect(getDraft(getImagePostPlace(2))).toMatchObject({ text: 'Words', post: { spaceId: 8 } });
});
