/*
 * Checks that `getLastPushResponse` and `readPushPayload` together recover a message from the
 * shapes in which the library reports a tap. `tap` has the mocked library answer with such a
 * response and reads the payload back.
 */
import type { NotificationResponse } from 'expo-notifications';
import { getLastNotificationResponseAsync } from 'expo-notifications';

import { readPushPayload } from '@/navigation/push/pushPayload';

import { getLastPushResponse } from './push';

jest.mock('expo-device', () => ({ isDevice: true }));
jest.mock('expo-notifications', () => ({ getLastNotificationResponseAsync: jest.fn() }));

const body = { notifiable_type: 'Post', post_id: 3, action: 'liked', test_notification: true };
/**
 * The values are text here, and numbers once they are read: `'9'` is expected as 9.
 */
const message = { id: '9', community_id: '1', body: JSON.stringify(body) };

async function tap(content: object, trigger: object) {
  const request = { identifier: 'x', content: { title: 'Ana', body: 'Hi', ...content }, trigger };
  const response = { notification: { date: 1, request } } as unknown as NotificationResponse;
  jest.mocked(getLastNotificationResponseAsync).mockResolvedValue(response);
  return readPushPayload((await getLastPushResponse())?.content.data ?? {});
}

// The library hands over the parsed body, and "dataString" as a sign of it.
const parsed = { data: body, dataString: message.body };

test('a notification keeps what stands beside its body', async () => {
  const trigger = { type: 'push', remoteMessage: { data: message } };
  expect(await tap(parsed, trigger)).toMatchObject({ ...body, id: 9, community_id: 1 });
});

test('of a notification that the system showed itself the body is left', async () => {
  // With neither a remote message nor the outer data, `id` and `community_id` cannot be expected.
  expect(await tap(parsed, { type: 'push' })).toMatchObject(body);
  // Without `dataString` the content's data counts as the whole message, so `id` survives.
  expect(await tap({ data: message }, { type: 'push' })).toMatchObject({ ...body, id: 9 });
});
