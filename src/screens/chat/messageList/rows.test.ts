import type { ListedMessage } from '@/data/chat/useRoomMessages';

import { continuesMessage } from './continuesMessage';
import { getMessageRows } from './rows';

const NOW = new Date(2026, 2, 5, 12);
beforeAll(() => jest.useFakeTimers({ now: NOW }));
afterAll(() => jest.useRealTimers());

const at = (...date: [number, number, number, number, number]) => new Date(...date).toISOString();
const show = (times: string[]) =>
  getMessageRows(times.map((sent_at, id) => ({ id, sent_at })))
    .map(({ key }) => key)
    .join();

test('each day stands below its title, but a list of today alone has none', () => {
  const today = [at(2026, 2, 5, 0, 1), at(2026, 2, 5, 8, 0)];
  expect(show(today)).toBe('0,1');
  // A message that is being sent has another form of time, here by a clock that runs late.
  const sending = new Date(2026, 2, 4, 23, 0).toUTCString();
  const older = [at(2025, 11, 31, 9, 0), at(2026, 0, 2, 9, 0), at(2026, 2, 4, 23, 59)];
  expect(show([...older, ...today, sending])).toBe(
    'December 31st, 2025,0,January 2,1,Yesterday,2,Today,3,4,5',
  );
});

const message = (more: object) => ({
  sender: { id: 1 },
  reactions: [],
  replies_count: 0,
  sent_at: at(2026, 2, 5, 8, 0),
  ...more,
});
const reactions = [{ emoji: 'joy', count: 1, community_member_ids: [2] }];

test.each([
  [{}, {}, true],
  [{}, { sender: { id: 2 } }, false],
  [{ sender: { id: 0 } }, { sender: { id: 0 } }, false],
  [{ sender: null }, { sender: null }, false],
  [{}, { sent_at: at(2026, 2, 5, 8, 10) }, true],
  [{}, { sent_at: new Date(2026, 2, 5, 8, 10, 0, 1).toISOString() }, false],
  [{ reactions }, {}, false],
  [{ reactions: [{ ...reactions[0], count: 0 }] }, {}, true],
  [{}, { reactions }, true],
  [{ replies_count: 1 }, {}, false],
  [{}, { replies_count: 1 }, false],
])('under %j a message with %j is grouped: %s', (above, below, isGrouped) => {
  const messages = [message(above), message(below)] as unknown as ListedMessage[];
  const [, lower] = getMessageRows(messages, { continues: continuesMessage });
  expect(lower).toMatchObject({ isGrouped });
});
