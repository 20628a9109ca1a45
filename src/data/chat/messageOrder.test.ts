import { sortMessagesBySentAt } from './messageOrder';

test('a message without a time of sending stands at the time of its creation', () => {
  const sent = { id: 1, sent_at: '2026-03-05T10:00:00Z', created_at: '2026-03-05T10:00:00Z' };
  const unsent = { id: 2, sent_at: null, created_at: '2026-03-05T09:00:00Z' };
  const messages = [sent, unsent, { id: 3, created_at: '2026-03-05T11:00:00Z' }];
  expect(sortMessagesBySentAt(messages).map(({ id }) => id)).toEqual([2, 1, 3]);
});
