import AsyncStorage from '@react-native-async-storage/async-storage';

import { getStorageData, setStorageData } from '@/api/storage';

import { endWebSession, getOpenSites, openWebSession } from './webSession';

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
const answer = async (status: number) => ({ status }) as Response;
const ended = () => request.mock.calls.map(([url]) => new URL(String(url)).origin);

const open = async (url: string) => {
  const { authorization, close } = openWebSession(url);
  expect(await authorization).toBe('Token secret');
  return close;
};

beforeEach(async () => {
  await setStorageData('auth-token', 'secret');
  request.mockReset().mockImplementation(() => answer(200));
  jest.spyOn(console, 'warn').mockImplementation();
});

test('an unreadable list of sites keeps nobody from signing out', async () => {
  await AsyncStorage.setItem('web-sessions', '[broken');
  expect(await getOpenSites(communities)).toEqual([]);
});

test('a session ends once, with the last page of its site', async () => {
  const closeStream = await open(`${MAKERS}/live/1`);
  const closeProfile = await open(`${MAKERS}/account`);
  await closeStream();
  expect(ended()).toEqual([]);
  await Promise.all([closeProfile(), closeProfile()]);
  expect(ended()).toEqual([MAKERS]);
  expect(await getOpenSites(communities)).toEqual([]);
});

test('the next page waits for the end of the session before, which would take its own along', async () => {
  let finish = () => {};
  const close = await open(`${MAKERS}/live/1`);
  request.mockReturnValue(new Promise((resolve) => (finish = () => resolve(answer(200)))));
  const closing = close();
  let isReady = false;
  const next = open(`${MAKERS}/live/2`).then((closeNext) => {
    isReady = true;
    return closeNext;
  });
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(isReady).toBe(false);
  finish();
  await closing;
  await (
    await next
  )();
});

test('signing out learns of the sites that still know the member, and of no other', async () => {
  request.mockImplementationOnce(() => answer(503));
  await (
    await open(`${MAKERS}/live/1`)
  )();
  await (
    await open(`${GROWERS}/checkout/1`)
  )();
  await open('https://left-long-ago.example/live/1');
  expect(await getOpenSites(communities)).toEqual([MAKERS]);
  expect(await getStorageData('web-sessions')).toEqual([MAKERS, 'https://left-long-ago.example']);
  await expect(endWebSession(MAKERS, 'Token secret')).resolves.toBeUndefined();
});
