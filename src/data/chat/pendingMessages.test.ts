import { write } from '@/testing/outgoing';

import {
  findStored,
  generatePendingMessage,
  getMessageKey,
  noteAnswered,
  type Sending,
  wasJustSent,
} from './pendingMessages';
import type { ChatRoomMessage, ChatRoomParticipant } from './records';

const ana = { id: 7, community_member_id: 1 } as ChatRoomParticipant;
const ben = { id: 8, community_member_id: 2 } as ChatRoomParticipant;
const bodyOf = (text: string) => ({
  type: 'doc' as const,
  content: [{ type: 'paragraph', content: [{ type: 'text', text }] }],
});
const send = (text: string, lastId?: number): Sending => ({
  placeholder: generatePendingMessage({ body: bodyOf(text), sender: ana }),
  outgoing: write(text),
  lastId,
});
const stored = (id: number, text: string, sender = ana) =>
  ({ id, sender, rich_text_body: { body: bodyOf(text) } }) as ChatRoomMessage;

const find = (sendings: Sending[], messages: ChatRoomMessage[]) =>
  findStored(sendings, messages).map((message) => message?.id);

test('a message counts as stored only when it is new, of the same member and says the same', () => {
  const messages = [stored(10, 'ok'), stored(11, 'ok', ben), stored(12, 'no')];
  expect(find([send('ok', 10)], messages)).toEqual([undefined]);
  expect(find([send('ok', 10)], [...messages, stored(13, 'ok')])).toEqual([13]);
  // Without the newest messages at hand nobody can tell.
  expect(find([send('ok')], messages)).toEqual([undefined]);
});

test('of two equal messages each has its own stored form, also once the first is answered', () => {
  const both = [send('ok', 20), send('ok', 20)];
  expect(new Set(both.map(({ placeholder }) => placeholder.id)).size).toBe(2);
  expect(find(both, [stored(21, 'ok')])).toEqual([21, undefined]);
  expect(find(both, [stored(21, 'ok'), stored(22, 'ok')])).toEqual([21, 22]);
  noteAnswered(21, both[0]!);
  expect(find(both, [stored(21, 'ok')])).toEqual([21, undefined]);
  expect(find([both[1]!], [stored(21, 'ok')])).toEqual([undefined]);
});

test('a message keeps its row when it is stored, whichever of its answers comes first', () => {
  const sending = send('Over here', 30);
  const message = stored(31, 'Over here');
  const getKeys = (sendings: Sending[]) =>
    [sending.placeholder, message, stored(30, 'Where?')].map((one) =>
      getMessageKey(one, sendings, findStored(sendings, [message])),
    );
  const { id } = sending.placeholder;
  expect(getKeys([sending])).toEqual([id, id, '30']);
  noteAnswered(31, sending);
  expect(getKeys([sending])).toEqual([id, id, '30']);
  expect(getKeys([])).toEqual([id, id, '30']);
});

test('a message has only just been sent for a moment, also once it is stored', () => {
  const sending = send('Long');
  noteAnswered(41, sending);
  const messages = [sending.placeholder, stored(41, 'Long'), stored(42, 'Long', ben)];
  expect(messages.map(wasJustSent)).toEqual([true, true, false]);
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 2000);
  expect(messages.map(wasJustSent)).toEqual([false, false, false]);
  jest.restoreAllMocks();
});
