import type { Page } from '@playwright/test';

import type { WorldClient } from '../local-platform/control/client';
import { ANA, expect, readPlace, test } from './app';

const aMember = { notifiable_type: 'CommunityMember', notifiable_id: '5' };

async function tap(page: Page, data: object) {
  await page.evaluate(
    (detail) => window.dispatchEvent(new CustomEvent('kovalo:push', { detail })),
    { title: 'Ben Okafor', body: 'A private message', data },
  );
  await page.getByTestId('push-notification').click();
}

const openedPushes = async (world: WorldClient) => {
  const { events } = await world.control('received', {});
  return events.filter((event) => JSON.stringify(event).includes('PushNotificationOpened'));
};

test.beforeEach(async ({ app, page }) => {
  await app.signIn();
  await app.open('/');
  await expect(page.getByTestId('spaces-list')).toBeVisible();
});

/** What a notification says of an answer in a thread. */
async function aThread(world: WorldClient) {
  const path = '/v3/community/1/messages?page=1&per_page=20';
  const { records } = await world.as<{ records: { uuid: string }[] }>(ANA, 'GET', path);
  const message = { message_id: 9, parent_message_id: 3 };
  return { ...message, chat_room_uuid: records[0]?.uuid, community_id: 1 };
}

test('a message opens its room, then its thread, and counts as read', async ({ app, page }) => {
  const path = '/v1/community/1/notifications?page=1&per_page=20&notification_group=inbox';
  const inbox = await app.world.as<{ records: { id: number }[] }>(ANA, 'GET', path);
  const notifications = page.getByRole('tab', { name: 'Notifications' });
  await expect(notifications).toHaveText(/\d/);
  const unread = Number(await notifications.textContent());

  await tap(page, { ...(await aThread(app.world)), id: inbox.records[0]?.id });
  await expect.poll(() => readPlace(page)).toBe('makers ChatRoomScreen');
  const messages = page.getByRole('tab', { name: 'Messages' });
  await expect(messages).toHaveAttribute('aria-selected', 'true');
  await expect(notifications).toHaveText(String(unread - 1));
  await expect.poll(() => readPlace(page)).toBe('makers ChatThreadScreen');
});

test('a thread stays closed when the member has left its room', async ({ app, page }) => {
  await tap(page, await aThread(app.world));
  await expect.poll(() => readPlace(page)).toBe('makers ChatRoomScreen');
  await page.getByRole('tab', { name: 'Search' }).click();
  await page.waitForTimeout(3000);
  expect(await readPlace(page)).toBe('makers Search');
});

test('a notification of another community leads there once', async ({ app, page }) => {
  await tap(page, { ...aMember, community_id: 2 });
  await expect.poll(() => readPlace(page)).toBe('growers MemberScreen');

  // Each change of community starts the app anew, and the system still names this tap as the last.
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByTestId('community-switcher-button').click();
  await page.getByTestId('Makers Loft-community-card').click();
  await expect(page.getByTestId('spaces-list')).toContainText('Workbench');
  await page.waitForTimeout(1000);
  expect(await readPlace(page)).toBe('makers Home');
  expect(await openedPushes(app.world)).toHaveLength(1);
});

test('what was open in a community does not follow into another', async ({ page }) => {
  await tap(page, { ...aMember, community_id: 2 });
  await expect.poll(() => readPlace(page)).toBe('growers MemberScreen');
  await page.getByRole('tab', { name: 'Search' }).click();
  await tap(page, { ...aMember, community_id: 2 });
  await expect.poll(() => readPlace(page)).toBe('growers MemberScreen');

  // The member of this community is known already, so nothing has to load.
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByTestId('community-switcher-button').click();
  await page.getByTestId('Makers Loft-community-card').click();
  await expect(page.getByTestId('spaces-list')).toContainText('Workbench');
  await page.getByRole('tab', { name: 'Search' }).click();
  await expect.poll(() => readPlace(page)).toBe('makers Search');
});

test('a notification that starts the app leads to its screen, whatever the statistics do', async ({
  app,
  page,
}) => {
  await app.world.control('fail', { path: 'track_events', hangs: true });
  await page.addInitScript((data) => Object.assign(window, { kovaloLaunchPush: { data } }), {
    ...aMember,
    community_id: '2',
  });
  await page.reload();
  await expect.poll(() => readPlace(page)).toBe('growers MemberScreen');
});

test('a notification of a community that the member has left opens nothing', async ({ page }) => {
  await tap(page, { ...aMember, community_id: 99 });
  await page.waitForTimeout(1500);
  expect(await readPlace(page)).toBe('makers Home');
});
