import type { Page } from '@playwright/test';

import type { WorldClient } from '../local-platform/control/client';
import { ANA, expect, test } from './app';

const openMessages = (page: Page) => page.getByRole('tab', { name: 'Messages' }).click();
const roomCard = (page: Page, name: string) =>
  page.getByRole('button', { name: `Chat Room ${name} Card` });

/** From the top down: lists reuse their rows, so the order in the page says nothing. */
const readRooms = (page: Page) =>
  page
    .getByTestId('chat-room-list')
    .getByRole('button', { name: /^Chat Room .* Card/ })
    .evaluateAll((cards) =>
      cards
        .map((card) => ({ card, top: card.getBoundingClientRect().top }))
        .toSorted((a, b) => a.top - b.top)
        .map(({ card }) => card.getAttribute('aria-label')?.replace(/^Chat Room | Card.*$/g, '')),
    );

async function say(world: WorldClient, email: string, roomName: string, text: string) {
  const path = '/v3/community/1/messages';
  type Room = { uuid: string; chat_room_name: string };
  const { records } = await world.as<{ records: Room[] }>(email, 'GET', `${path}?page=1`);
  const room = records.find(({ chat_room_name }) => chat_room_name === roomName);
  const paragraph = { type: 'paragraph', content: [{ type: 'text', text }] };
  await world.as(email, 'POST', `${path}/${room?.uuid}/chat_room_messages`, {
    rich_text_body: { body: { type: 'doc', content: [paragraph] }, attachments: [] },
  });
}

test("another member's message moves its room up below the pinned one", async ({ app, page }) => {
  await app.signIn();
  await app.open('/');
  await openMessages(page);
  const card = roomCard(page, 'Dev Patel');
  await expect(card).toBeVisible();
  expect((await readRooms(page)).slice(0, 2)).toEqual(['Roof repair crew', 'Back office']);

  await say(app.world, 'dev@kovalo.example', 'Ana Duarte', 'The fern is fine.');
  await expect
    .poll(async () => (await readRooms(page)).slice(0, 3))
    .toEqual(['Roof repair crew', 'Dev Patel', 'Back office']);
  await expect(card).toContainText('The fern is fine.');
  await expect(card.getByLabel('Has Unread Messages')).toBeVisible();

  await say(app.world, ANA, 'Dev Patel', 'Good.');
  await expect(card).toContainText('Good.');
  await expect(card.getByLabel('Has Unread Messages')).toHaveCount(0);
});

test('another community shows its own spaces and rooms only', async ({ app, page }) => {
  await app.signIn();
  await app.open('/');
  const feed = page.getByTestId('post-feed-flatlist');
  await expect(feed).toContainText('Workbench');
  await openMessages(page);
  await expect(roomCard(page, 'Dev Patel')).toBeVisible();

  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByTestId('community-switcher-button').click();
  await page.getByTestId('Rooftop Growers-community-card').click();
  await expect(feed).toContainText('Balcony talk');
  await expect(feed).not.toContainText('Workbench');
  await openMessages(page);
  await expect.poll(() => readRooms(page)).toEqual(['The shed']);
});

test('an outage while sending keeps what was typed', async ({ app, page }) => {
  await app.world.control('fail', { method: 'POST', path: '/api/mobile', status: 503, body: {} });
  await app.open('/');
  const address = page.getByTestId('input-email');
  await address.fill(ANA);
  await page.getByTestId('button-continue').click();
  const alert = page.getByRole('alertdialog');
  await expect(alert.first()).toContainText('Service unavailable.');
  while (await alert.first().isVisible()) await alert.first().getByRole('button').click();
  await expect(address).toHaveValue(ANA);
  await expect(page.getByTestId('code-input')).toHaveCount(0);
});

test('analytics learn which page opened and which was left', async ({ app, page }) => {
  const { userId } = await app.world.control('sign-in', { email: ANA });
  await app.signIn();
  await app.open('/');
  await expect(page.getByTestId('post-feed-flatlist')).toBeVisible();
  await openMessages(page);

  const read = async () => (await app.world.control('received', {})).events;
  await expect.poll(async () => (await read()).length).toBe(2);
  const member = await app.world.as<{ id: number }>(
    ANA,
    'GET',
    '/v3/communities/1/community_member',
  );
  const common = {
    app_type: 'android',
    ahoy_visitor: expect.stringMatching(/^[0-9a-z]{12,}$/),
    platform: 'android',
    community_id: 1,
    community_member_id: String(member.id),
    user_id: String(userId),
    device: expect.any(String),
    device_id: expect.any(String),
  };
  const event = {
    triggered_at: expect.stringMatching(/^\d{4}-\d\d-\d\dT[\d:]{8}\.\d{3}Z$/),
    tenant_id: '1',
    app_name: 'kovalo.production',
  };
  const pageOf = (screen: string, url: string) => ({
    screen,
    url,
    page_view_id: expect.stringContaining(screen),
  });
  // Each is a request of its own, so they may arrive in any order.
  expect((await read()).toSorted((a, b) => (a.event_name! < b.event_name! ? 1 : -1))).toEqual([
    {
      event_name: 'PageView',
      ...event,
      properties: { ...common, ...pageOf('ChatRoomListScreen', '/messages/inbox') },
    },
    {
      event_name: 'PageExit',
      ...event,
      properties: {
        ...common,
        ...pageOf('Home', '/home'),
        time_spent_seconds: expect.any(Number),
      },
    },
  ]);
});
