import { MutationObserver } from '@tanstack/react-query';

import { RefusedError } from '@/api/RefusedError';
import { LateError, UnansweredError } from '@/api/UnansweredError';
import { UnavailableError } from '@/api/UnavailableError';
import { showAlert } from '@/device/alert/alert';

import { queryClient } from './queryClient';
import { shouldReportError } from './shouldReportError';

jest.mock('@/device/alert/alert');
const mockReports: { fingerprint?: string[]; context?: unknown }[] = [];
jest.mock('@/config/crashReporting/crashReporting', () => ({
  captureException: jest.fn(),
  withScope: (report: (scope: object) => void) => {
    const entry: (typeof mockReports)[number] = {};
    mockReports.push(entry);
    report({
      setContext: (_name: string, context: unknown) => (entry.context = context),
      setFingerprint: (fingerprint: string[]) => (entry.fingerprint = fingerprint),
    });
  },
}));

beforeEach(() => {
  mockReports.length = 0;
  jest.spyOn(console, 'error').mockImplementation();
});
afterEach(() => queryClient.clear());

const fail = (key: unknown[], error: Error) => {
  const queryFn = jest.fn(() => Promise.reject(error));
  return queryClient.fetchQuery({ queryKey: key, queryFn, retryDelay: 0 }).catch(() => queryFn);
};

test('failures of one query for different ids are reported together', async () => {
  const error = new RefusedError('Not found.');
  for (const spaceId of [34, 35, 340]) await fail(['get-space', 12, spaceId], error);
  expect(mockReports.map(({ fingerprint }) => fingerprint)).toEqual([
    ['["get-space",00,00]'],
    ['["get-space",00,00]'],
    ['["get-space",00,000]'],
  ]);
  expect(console.error).toHaveBeenCalledTimes(3);
});

test('only the first failure shows an alert', async () => {
  const meta = { failure: 'errors.unableToFetchSpaces' } as const;
  const queryFn = () => Promise.reject(new RefusedError('No'));
  const ask = () => queryClient.fetchQuery({ queryKey: ['spaces'], queryFn, meta }).catch(() => {});
  await ask();
  expect(showAlert).toHaveBeenCalledTimes(1);
  await ask();
  queryClient.setQueryData(['spaces'], ['held'], { updatedAt: 1 });
  await ask();
  expect(queryClient.getQueryState(['spaces'])?.error).toBeDefined();
  expect(showAlert).toHaveBeenCalledTimes(1);
});

test('a failed search is reported without what was searched for', async () => {
  await fail(['search', 12, 'my illness', { author: 'Ana' }], new RefusedError('No.'));
  const written = JSON.stringify([mockReports, jest.mocked(console.error).mock.calls]);
  expect(written).toContain('search');
  expect(written).not.toMatch(/illness|Ana/);
});

test.each([
  ['a refusal', new RefusedError('No'), 1],
  ['an outage', new UnavailableError(), 1],
  ['no answer in time', new LateError('Request failed.'), 1],
  ['a cut line', new UnansweredError('Request failed.'), 4],
  ['a server that stumbles', new Error('Request failed.'), 4],
])('after %s nobody asks more often than is of use', async (_case, error, times) => {
  expect(await fail(['a'], error)).toHaveBeenCalledTimes(times);
});

test.each([
  [new Error('Your account could not be AUTHENTICATED. Sign in again'), false],
  [new Error('Profile has been deactivated'), false],
  [new Error('You cannot perform this action'), false],
  [new Error('Request failed.'), true],
  [undefined, true],
])('%s is reported: %s', (error, expected) => {
  expect(shouldReportError(error)).toBe(expected);
});

test('a failed change is reported without what the member typed', async () => {
  const observer = new MutationObserver<unknown, Error, object>(queryClient, {
    gcTime: 0,
    mutationFn: () => Promise.reject(new Error('Request failed.')),
  });
  const typed = { email: 'ana@kovalo.example', otpCode: '123456', message: 'Hi', token: 't' };
  const input = { spaceId: 4, chat_room_uuid: 'a-b', isPinned: true, tags: [1], ...typed };
  await expect(observer.mutate(input)).rejects.toThrow();
  const { context, fingerprint } = mockReports[0]!;
  expect(JSON.parse(JSON.stringify(context))).toEqual({
    mutationId: expect.any(Number),
    variables: { spaceId: 4, chat_room_uuid: 'a-b', isPinned: true, tags: [1] },
  });
  expect(fingerprint).toBeUndefined();
});
