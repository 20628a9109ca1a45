import { write } from '@/testing/outgoing';

import {
  findStored,
  getMessageKey,
  noteAnswered,
  type Sending,
  showPending,
} from './pendingMessages';
import type { ChatRoomMessage, ChatRoomParticipant } from './records';

const ana = { id: 7, community_member_id: 1 } as ChatRoomParticipant;
const ben = { id: 8, community_member_id: 2 } as ChatRoomParticipant;
const bodyOf = (text: string) => ({
  type: 'doc' as const,
  content: [{ type: 'paragraph', content: [{ type: 'text', text }] }],
});
const send = (text: string): Sending => showPending(ana)(write(text));
const stored = (id: number, text: string, { sender = ana, age = 0 } = {}) => {
  const created_at = new Date(Date.now() - age).toISOString();
  return { id, sender, created_at, rich_text_body: { body: bodyOf(text) } } as ChatRoomMessage;
};

const find = (sendings: Sending[], messages: ChatRoomMessage[]) =>
  findStored(sendings, messages).map((message) => message?.id);

test('a message counts as stored only when it is new, of the same member and says the same', () => {
  const old = stored(10, 'ok', { age: 60_000 });
  const messages = [old, stored(11, 'ok', { sender: ben }), stored(12, 'no')];
  expect(find([send('ok')], messages)).toEqual([undefined]);
  expect(find([send('ok')], [...messages, stored(13, 'ok')])).toEqual([13]);
});

test('of two equal messages each has its own stored form, also once the first is answered', () => {
  const both = [send('ok'), send('ok')];
  expect(new Set(both.map(({ placeholder }) => placeholder.id)).size).toBe(2);
  expect(find(both, [stored(21, 'ok')])).toEqual([21, undefined]);
  expect(find(both, [stored(21, 'ok'), stored(22, 'ok')])).toEqual([21, 22]);
  noteAnswered(21, both[0]!.outgoing);
  expect(find(both, [stored(21, 'ok')])).toEqual([21, undefined]);
  expect(find([both[1]!], [stored(21, 'ok')])).toEqual([undefined]);
});

test('a message keeps its row when it is stored, whichever of its answers comes first', () => {
  const sending = send('Over here');
  const message = stored(31, 'Over here');
  const getKeys = (sendings: Sending[]) =>
    [sending.placeholder, message, stored(30, 'Where?')].map((one) =>
      getMessageKey(one, sendings, findStored(sendings, [message])),
    );
  const { id } = sending.placeholder;
  expect(getKeys([sending])).toEqual([id, id, '30']);
  noteAnswered(31, sending.outgoing);
  expect(getKeys([sending])).toEqual([id, id, '30']);
  expect(getKeys([])).toEqual([id, id, '30']);
});
