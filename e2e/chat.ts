import type { WorldClient } from '../local-platform/control/client';

export const BEN = 'ben@kovalo.example';

type Room = {
  uuid: string;
  other_participants_preview: { name: string }[];
  chat_room_name: string;
};

/** The room "Back office", which Ana and Ben share. */
export async function findRoom(world: WorldClient): Promise<Room> {
  const { records } = await world.as<{ records: Room[] }>(
    BEN,
    'GET',
    '/v3/community/1/messages?page=1&per_page=20',
  );
  return records.find((one) => one.chat_room_name === 'Back office')!;
}

/** Ben writes into "Back office". */
export async function writeToAna(world: WorldClient, text: string) {
  const room = await findRoom(world);
  await world.as(BEN, 'POST', `/v3/community/1/messages/${room.uuid}/chat_room_messages`, {
    rich_text_body: {
      body: { type: 'doc', content: [{ type: 'paragraph', content: [{ type: 'text', text }] }] },
    },
  });
}
