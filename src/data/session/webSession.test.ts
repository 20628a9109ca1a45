import { getStorageData } from '@/api/storage';

import { endWebSession, endWebSessions, rememberWebSession } from './webSession';

const MAKERS = 'https://makers.example';
const GROWERS = 'https://growers.example';
const communities = [MAKERS, GROWERS, 'https://never-opened.example'].map((root_url, id) => ({
  id,
  slug: '',
  name: '',
  host: '',
  root_url,
}));
const request = jest.spyOn(global, 'fetch');
const isOk = async (ok: boolean) => ({ ok }) as Response;

test('signing out tells only the sites that still know the member', async () => {
  await rememberWebSession(`${MAKERS}/live/1`);
  await rememberWebSession(`${MAKERS}/live/2`);
  await rememberWebSession(`${GROWERS}/checkout/1`);
  await rememberWebSession('https://left-long-ago.example/live/1');
  request.mockReturnValueOnce(isOk(false)).mockReturnValue(isOk(true));
  await endWebSession(`${MAKERS}/live/1`, 'Token secret');
  await endWebSession(`${GROWERS}/checkout/1`, 'Token secret');
  request.mockClear();

  await endWebSessions('Token secret', communities);
  expect(request.mock.calls.map(([url]) => url)).toEqual([`${MAKERS}/api/mobile/v1/cookies`]);
  expect(await getStorageData('web-sessions')).toEqual(['https://left-long-ago.example']);
});
