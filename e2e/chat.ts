import type { WorldClient } from '../local-platform/control/client';

const BEN = 'ben@kovalo.example';

type Room = {
  uuid: string;
  other_participants_preview: { name: string }[];
  chat_room_name: string;
};

/** Ben writes into the room "Back office", which he shares with Ana. */
export async function writeToAna(world: WorldClient, text: string) {
  const rooms = '/v3/community/1/messages';
  const { records } = await world.as<{ records: Room[] }>(
    BEN,
    'GET',
    `${rooms}?page=1&per_page=20`,
  );
  const room = records.find((one) => one.chat_room_name === 'Back office');
  await world.as(BEN, 'POST', `${rooms}/${room?.uuid}/chat_room_messages`, {
    rich_text_body: {
      body: { type: 'doc', content: [{ type: 'paragraph', content: [{ type: 'text', text }] }] },
    },
  });
}
