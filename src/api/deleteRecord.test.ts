import { t } from '@/i18n/translate';
import { signInToPlatform } from '@/testing/platform';

import { deleteRecord, tellsSuccess } from './deleteRecord';
import { RefusedError } from './RefusedError';

const URL = 'https://local.example/v1/thing/1';

test.each<[string, number, object, Error | undefined]>([
  ['done', 200, { success: true }, undefined],
  ['done without a word', 200, {}, undefined],
  ['gone already', 404, {}, undefined],
  [
    'refused with a reason',
    200,
    { success: false, message: 'Not now.' },
    new RefusedError('Not now.'),
  ],
  ['refused', 200, { success: false }, new RefusedError(t('errors.requestFailed'))],
])('a deletion that is %s', async (_name, status, body, error) => {
  const platform = await signInToPlatform();
  await platform.fail({ method: 'DELETE', path: '/thing/1', status, body });
  const outcome = await deleteRecord(URL).catch((reason: Error) => reason);
  expect(outcome).toEqual(error);
});

test('what always tells its success has failed without it', async () => {
  const platform = await signInToPlatform();
  await platform.fail({ method: 'DELETE', path: '/thing/1', status: 200, body: {} });
  await expect(deleteRecord(URL, tellsSuccess)).rejects.toThrow();
});
