import { readFrame } from '@/api/live/frames';

import { readSocketEvent } from './socketEvents';

const message = { id: 3, sender: { name: 'Ben' }, sent_at: '2026-03-05T10:00:00Z' };

test.each([
  [{ event: 'typing', chat_room_participant_name: 'Ben' }, { chat_room_participant_name: 'Ben' }],
  [{ event: 'typing', chat_room_participant_name: { name: 'Ben' } }, {}],
  [{ event: 'chatRoomPinned', chat_room_id: '5', pinned_at: null }, {}],
  [{ event: 'chatRoomCreated', chat_room: { id: 5 } }, {}],
  [{ event: 'newMessage', json_message: null }, {}],
  [{ event: 'newMessage', json_message: [message] }, {}],
  [
    { event: 'newMessage', json_message: { ...message, chat_room_uuid: 4, reactions: null } },
    {
      json_message: {
        ...message,
        created_at: message.sent_at,
        chat_room_uuid: '',
        parent_message_id: null,
        reactions: [],
        replies_count: 0,
      },
    },
  ],
  [
    { event: 'newMessage', json_message: { id: 3, sender: null, sent_at: null } },
    { json_message: expect.objectContaining({ id: 3, sender: expect.any(Object) }) },
  ],
])('%j is read as %j', (sent, fields) => {
  expect(readSocketEvent(sent)).toEqual({ event: sent.event, ...fields });
});

test.each(['{"type":"ping","message":1766}', '{"message":{"event":7}}', 'null', '[]', undefined])(
  '%s is no event',
  (data) => expect(readFrame(data)).toMatchObject({ isConfirmation: false, message: undefined }),
);
