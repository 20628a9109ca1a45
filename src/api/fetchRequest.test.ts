import * as Localization from 'expo-localization';

import { mountAuthHeaderFromOtpCode } from '@/data/session/signIn';
import { showAlert } from '@/device/alert/alert';
import { applicationInfo } from '@/device/applicationInfo/applicationInfo';

import { fetchRequest, getBaseConfig, type RequestOptions } from './fetchRequest';
import { hasId, isAnything } from './isAnswer';
import { RefusedError } from './RefusedError';
import { AUTH_TOKEN_STORAGE_KEY, clearStorage, setStorageData } from './storage';
import { noteTokenOwner } from './tokenOwner';
import { LateError, UnansweredError } from './UnansweredError';

jest.mock('@/device/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/device/secureStore/secureStore', () => ({
  getSecureItem: jest.fn(async () => null),
  setSecureItem: jest.fn(),
  deleteSecureItem: jest.fn(),
}));

const URL = 'https://platform.example/v1/me';
const send = jest.spyOn(globalThis, 'fetch');

const answer = (status: number, body = '') =>
  send.mockImplementation(
    async () => ({ ok: status < 300, status, text: async () => body }) as Response,
  );

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(Localization, 'getLocales').mockReturnValue([{ languageCode: 'pt' }] as never);
  await clearStorage();
});

test('the token, the release and the language go out only when asked for', async () => {
  answer(200, '{"id":1}');
  await setStorageData(AUTH_TOKEN_STORAGE_KEY, 'abc');
  expect(await fetchRequest(URL, {}, true)).toEqual({ id: 1 });
  const usual = {
    'Content-Type': 'application/json',
    Accept: 'application/json',
    'X-App-Id': expect.any(String),
  };
  const signedIn = {
    ...usual,
    'APP-VERSION': applicationInfo.versionName,
    'APP-LANGUAGE': 'pt',
  };
  expect(send.mock.lastCall?.[1]?.headers).toEqual({ ...signedIn, Authorization: 'Token abc' });
  await fetchRequest(URL);
  expect(send.mock.lastCall?.[1]?.headers).toEqual(usual);
  await fetchRequest(URL, { headers: { only: 'this' } }, true);
  expect(send.mock.lastCall?.[1]?.headers).toEqual({ only: 'this' });
  await setStorageData(AUTH_TOKEN_STORAGE_KEY, '');
  expect((await getBaseConfig(true)).headers).toEqual(signedIn);
});

test.each([
  [404, '{"message":"No such space"}', 'Not found.'],
  [422, '{"message":"profile has been deactivated"}', 'profile has been deactivated'],
  [500, '', 'Request failed.'],
  [200, '<html>Sign in to this network</html>', 'Request failed.'],
])('%s with %j fails with %j', async (status, body, message) => {
  answer(status, body);
  await expect(fetchRequest(URL)).rejects.toThrow(new Error(message));
});

type Case = [body: string, options: Parameters<typeof fetchRequest>[1], isAnswer: boolean];
const isList = Array.isArray;
const change = { method: 'PATCH' };

test.each<Case>([
  ['', {}, false],
  ['{}', {}, false],
  ['null', {}, false],
  ['{"count":0}', {}, true],
  ['[]', {}, true],
  ['{"records":[{"id":1', {}, false],
  ['{"message":"Try again"}', { isAnswer: hasId as never }, false],
  ['{"message":"Try again"}', { isAnswer: isList }, false],
  ['[]', { isAnswer: isList }, true],
  ['', change, true],
  ['{}', change, true],
  ['OK', change, true],
  [' ', change, true],
  ['OK', {}, false],
  ['<html>Sign in to this network</html>', change, false],
  ['', { isAnswer: isAnything }, true],
  ['', { ...change, isAnswer: hasId as never }, false],
])('%j counts as an answer to %j: %s', async (body, options, isAnswer) => {
  answer(200, body);
  const request = fetchRequest(URL, options);
  if (isAnswer) await expect(request).resolves.toEqual(/^[[{]/.test(body) ? JSON.parse(body) : {});
  else await expect(request).rejects.toThrow(UnansweredError);
});

test('while the platform is down requests fail with an alert, those of queries only with the first', async () => {
  answer(503);
  const { signal } = new AbortController();
  const countAlerts = async (options: RequestOptions) => {
    jest.mocked(showAlert).mockClear();
    await expect(fetchRequest(URL, options)).rejects.toThrow('Service unavailable.');
    return jest.mocked(showAlert).mock.calls.length;
  };
  expect(await countAlerts({ isSilent: true })).toBe(0);
  expect(await countAlerts({ signal })).toBe(1);
  expect(await countAlerts({ signal, method: 'POST' })).toBe(0);
  expect(await countAlerts({ method: 'POST' })).toBe(1);
  expect(await countAlerts({})).toBe(1);

  const now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now + 4 * 60_000);
  expect(await countAlerts({ signal })).toBe(0);
  clock.mockReturnValue(now + 8 * 60_000);
  expect(await countAlerts({ signal })).toBe(0);
  clock.mockReturnValue(now + 14 * 60_000);
  expect(await countAlerts({ signal })).toBe(1);
  clock.mockRestore();
});

test.each([
  [401, true],
  [401, true, 'Unauthorized'],
  [422, true],
  [408, false],
  [425, false],
  [429, false],
  [500, false],
  [401, false, '<h1>Sign in to this network</h1>'],
  [403, false, '<h1>Forbidden</h1>'],
  [404, false, '<h1>Not Found</h1>'],
])('a %s is final: %s %s', async (status, isFinal, body = '') => {
  answer(status, body);
  const error = await fetchRequest(URL).catch((failure: unknown) => failure);
  expect(error instanceof RefusedError).toBe(isFinal);
});

test('right after a sign-in no change leaves, but any list is there to read', async () => {
  answer(200, '{"records":[]}');
  noteTokenOwner(false);
  const search = { method: 'POST', signal: new AbortController().signal };
  await expect(fetchRequest(URL, search, true)).resolves.toEqual({ records: [] });
  await expect(fetchRequest(URL, { method: 'POST' }, true)).rejects.toThrow(RefusedError);
  noteTokenOwner(true);
});

test('a request ends when its caller cancels it, and after a time limit', async () => {
  jest.useFakeTimers();
  send.mockImplementation(
    (_url, options) =>
      new Promise((_resolve, reject) =>
        options?.signal?.addEventListener('abort', () => reject(new Error('aborted'))),
      ),
  );
  const caller = new AbortController();
  const cancelled = fetchRequest(URL, { signal: caller.signal });
  const slow = fetchRequest(URL);
  const outcomes = Promise.allSettled([cancelled, slow]);
  await jest.advanceTimersByTimeAsync(0);
  caller.abort();
  await expect(cancelled).rejects.toThrow('Request failed.');
  await jest.advanceTimersByTimeAsync(30_000);
  expect((await outcomes).map(({ status }) => status)).toEqual(['rejected', 'rejected']);
  await expect(slow).rejects.toThrow(LateError);
  jest.useRealTimers();
});

test('the sign-in credentials are the address and the code in Base64', () => {
  expect(mountAuthHeaderFromOtpCode('ana@kovalo.example', '123456')).toBe(
    'YW5hQGtvdmFsby5leGFtcGxlOjEyMzQ1Ng==',
  );
  expect(mountAuthHeaderFromOtpCode('joão@kovalo.example', '1')).toBe(
    Buffer.from('joão@kovalo.example:1').toString('base64'),
  );
  expect(mountAuthHeaderFromOtpCode('', '123456')).toBeNull();
  expect(mountAuthHeaderFromOtpCode('ana@kovalo.example', '')).toBeNull();
});
