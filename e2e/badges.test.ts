import type { WorldClient } from '../local-platform/control/client';
import { ANA, expect, test } from './app';

const BEN = 'ben@kovalo.example';

type Room = {
  uuid: string;
  other_participants_preview: { name: string }[];
  chat_room_name: string;
};

async function writeToAna(world: WorldClient, text: string) {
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

test.beforeEach(async ({ app, page }) => {
  await app.signIn(ANA);
  await app.open('/');
  await expect(page.getByTestId('spaces-list')).toBeVisible();
});

test('the badges follow what others write and what is read elsewhere', async ({ app, page }) => {
  const messages = page.getByRole('tab', { name: 'Messages' });
  const notifications = page.getByRole('tab', { name: 'Notifications' });
  await expect(messages).toHaveText(/\d/);
  await expect(notifications).toHaveText(/\d/);
  const unreadRooms = Number(await messages.textContent());

  await writeToAna(app.world, 'Are you there?');
  await expect(messages).toHaveText(String(unreadRooms + 1));

  await app.world.as(ANA, 'POST', '/v3/community/1/notifications/mark_all_as_read');
  await expect(notifications).not.toHaveText(/\d/);
  await expect(page.getByRole('tab', { name: 'Home' })).not.toHaveText(/\d/);
});
