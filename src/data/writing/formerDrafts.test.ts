import { setStorageData } from '@/api/storage';

import { getPostPlace } from './places';
import { getDraft, readDraft } from './store';

const ROOM = '0b7f3c1e-1111-4222-8333-444455556666';

const read = async (place: string) => {
  await readDraft(place);
  return getDraft(place);
};

test('what a former release has kept comes back, a post in one community', async () => {
  await setStorageData(ROOM, '<div>Hello</div>');
  await setStorageData(`${ROOM}-12`, '<div>In a thread</div>');
  await setStorageData('auth-token', 'secret');
  await setStorageData('post-draft', { postName: 'News', postBody: 'Half', spaceId: '7' });
  expect(await read(ROOM)).toMatchObject({ text: '<div>Hello</div>' });
  expect(await read(`${ROOM}-12`)).toMatchObject({ text: '<div>In a thread</div>' });
  expect(await read('auth-token')).toMatchObject({ text: '' });
  const post = { title: 'News', spaceId: 7 };
  expect(await read(getPostPlace(1))).toMatchObject({ text: 'Half', post });
  expect(await read(getPostPlace(2))).toMatchObject({ text: '' });
});
