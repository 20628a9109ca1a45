/*
 * Exercises how a former member's sign-out is noted, ended on the servers and tried again, against
 * a secure store held in memory and a fake `fetch`. Each test starts with one noted sign-out that
 * has a device id and a site. `ended` then shows which requests went out and with whose
 * authorization, and `readTraces` whether anything is still left to do.
 */
import { endPushes } from '@/device/push/push';
import { setSecureItem } from '@/device/secureStore/secureStore';

import { endTraces, leaveTraces, noteTraces, readTraces } from './formerMember';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with "mock".
 */
const mockStore = new Map<string, string>();
jest.mock('@/device/secureStore/secureStore', () => ({
  getSecureItem: jest.fn(async (key: string) => mockStore.get(key) ?? null),
  setSecureItem: jest.fn(async (key: string, value: string) => void mockStore.set(key, value)),
  deleteSecureItem: jest.fn(async (key: string) => void mockStore.delete(key)),
}));
jest.mock('@/device/push/push', () => ({ endPushes: jest.fn(async () => {}) }));
jest.mock('@/config/crashReporting/crashReporting', () => ({ captureMessage: jest.fn() }));

const SITE = 'https://makers.example';
const headers = { Authorization: 'Token former' };
const request = jest.spyOn(global, 'fetch');
const answer = async (status: number, body = '{}') =>
  ({ status, ok: status < 300, text: async () => body }) as Response;
/**
 * Reduces each request to the last part of its path and its authorization, such as 'logout' with
 * 'Token former'.
 */
const ended = () =>
  request.mock.calls.map(([url, options]) => [
    new URL(String(url)).pathname.split('/').at(-1),
    new Headers(options?.headers).get('Authorization'),
  ]);

beforeEach(async () => {
  jest.spyOn(console, 'error').mockImplementation();
  request.mockReset().mockImplementation(() => answer(200));
  await noteTraces({ headers, deviceId: '9', sites: [SITE] });
});

test('what fails without a network is tried again until it has ended, and then never more', async () => {
  // Fails once only, so the second attempt gets through. The failure comes before the note is
  // deleted, which is why the note is still there.
  jest.mocked(endPushes).mockRejectedValueOnce(new Error('no network'));
  request.mockRejectedValue(new TypeError('no network'));
  await expect(endTraces()).rejects.toThrow();
  expect(await readTraces()).not.toBeNull();

  request.mockReset().mockImplementation(() => answer(200));
  // Both calls share one running promise: two requests go out, one to the site and one for the
  // device, not four.
  await Promise.all([endTraces(), endTraces()]);
  expect(ended()).toEqual([
    ['cookies', 'Token former'],
    ['logout', 'Token former'],
  ]);
  await endTraces();
  expect(request).toHaveBeenCalledTimes(2);
  expect(await readTraces()).toBeNull();
});

// The second column picks the request that fails; the others succeed. A failing site is merely
// waited for, and a 401 or 404 at the logout means that there is nothing left to end.
test.each([
  ['a site that is gone', SITE, () => Promise.reject(new TypeError('no such host'))],
  ['a device that the platform no longer knows', 'logout', () => answer(404)],
  ['a session that has ended', 'logout', () => answer(401, 'Unauthorized')],
  ['a page that says so', 'logout', () => answer(401, '<h1>Unauthorized</h1>')],
])('%s holds nobody back', async (_case, address, fail) => {
  request.mockImplementation((url) => (String(url).includes(address) ? fail() : answer(200)));
  await endTraces();
  expect(await readTraces()).toBeNull();
});

test('a phone that can note nothing is unregistered all the same', async () => {
  // With the note refused, `leaveTraces` ends the new sign-out directly. The note from
  // `beforeEach` is not read, so 'Token former' doesn't appear.
  jest.mocked(setSecureItem).mockRejectedValueOnce(new Error('locked'));
  await leaveTraces({ headers: { Authorization: 'Token next' }, deviceId: '10', sites: [] });
  expect(ended()).toEqual([['logout', 'Token next']]);
});

test('who signs out while the one before is still being forgotten is not missed', async () => {
  const first = endTraces();
  // Overwrites the note after `first` has read it. `first` then finds another text than the one it
  // ended and leaves it for the next call.
  await noteTraces({ headers: { Authorization: 'Token next' }, deviceId: '10', sites: [] });
  await first;
  await endTraces();
  expect(ended().at(-1)).toEqual(['logout', 'Token next']);
  expect(await readTraces()).toBeNull();
});
