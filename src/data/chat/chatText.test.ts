import {
  mapInputTextWithMentionsToEditableText,
  mapMessageBodyToTipTapContent,
  splitMentionsFromString,
} from './composerText';
import { divideChatMessagesByDay, getChatMessagesInFlashListSectionFormat } from './daySections';
import { sortMessagesBySentAt } from './messageOrder';

test('a message text and its document turn into each other', () => {
  const text = '{@}[Ana [she]](abc) hi\nthere {@}[Ed](9)';
  expect(splitMentionsFromString(text)).toEqual([
    { type: 'text', text: '' },
    { type: 'mention', kovalo_ios_fallback_text: '@Ana [she]', sgid: 'abc' },
    { type: 'text', text: ' hi\nthere ' },
    { type: 'mention', kovalo_ios_fallback_text: '@Ed', sgid: '9' },
  ]);
  const body = mapMessageBodyToTipTapContent(text);
  expect(mapInputTextWithMentionsToEditableText({ body })).toBe(text);
  expect(mapMessageBodyToTipTapContent('').content).toEqual([{ type: 'paragraph', content: [] }]);
});

test('a list drawn from the bottom up has each day title above its messages', () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 5, 12) });
  const message = (id: number, ...date: [number, number, number, number, number]) => ({
    id,
    sent_at: new Date(...date).toISOString(),
  });
  const list = getChatMessagesInFlashListSectionFormat([
    message(1, 2025, 11, 31, 9, 0),
    message(2, 2026, 0, 2, 9, 0),
    message(3, 2026, 2, 4, 23, 59),
    message(4, 2026, 2, 5, 0, 1),
    message(5, 2026, 2, 5, 8, 0),
  ]);
  expect(list.map((entry) => (typeof entry === 'string' ? entry : entry.id)).join()).toBe(
    '5,4,Today,3,Yesterday,2,January 2,1,December 31st, 2025',
  );
  jest.useRealTimers();
});

test('a message without a time of sending stands at the time of its creation', () => {
  const sent = { id: 1, sent_at: '2026-03-05T10:00:00Z', created_at: '2026-03-05T10:00:00Z' };
  const unsent = { id: 2, sent_at: null, created_at: '2026-03-05T09:00:00Z' };
  const messages = [sent, unsent, { id: 3, created_at: '2026-03-05T11:00:00Z' }];
  expect(sortMessagesBySentAt([...messages]).map(({ id }) => id)).toEqual([2, 1, 3]);
  expect([...divideChatMessagesByDay(messages, 'UTC').keys()]).toEqual(['2026-03-05']);
});

test('the day of a message depends on the time zone', () => {
  const messages = [{ created_at: '2026-03-05T02:00:00Z' }];
  const dayIn = (zone: string) => [...divideChatMessagesByDay(messages, zone).keys()];
  expect([dayIn('America/Sao_Paulo'), dayIn('Asia/Tokyo')]).toEqual([
    ['2026-03-04'],
    ['2026-03-05'],
  ]);
});
