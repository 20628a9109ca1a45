import { AppState } from 'react-native';

import { setStorageData } from '@/api/storage';
import { findRatio, noteRatio } from '@/utils/pictureRatios';

import { restoreHome } from './keptHome';

const COVER = 'https://a.example/cover.png';

test('the next start knows the proportions of the covers that were drawn', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  await setStorageData('picture-ratios', [[COVER, 2]]);
  await restoreHome();
  expect(findRatio(COVER)).toBe(2);

  noteRatio(3, COVER);
  listen.mock.calls.forEach(([, tell]) => tell('background'));
  await restoreHome();
  expect(findRatio(COVER)).toBe(3);
});
