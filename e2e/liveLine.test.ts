import type { WorldClient } from '../local-platform/control/client';
import { ANA, expect, test } from './app';
import { writeToAna } from './chat';

const countSockets = async (world: WorldClient) => {
  const { frames } = await world.control('received', {});
  return frames.filter(({ text }) => text.includes('"subscribe"')).length;
};

test.beforeEach(async ({ app, page }) => {
  await app.signIn(ANA);
  await app.open('/');
  await page.getByRole('tab', { name: 'Messages' }).click();
  await expect(page.getByText('Back office')).toBeVisible();
  await expect.poll(() => countSockets(app.world)).toBe(2);
});

test('a message shows at once, for two requests', async ({ app, page }) => {
  await app.world.control('forget-received', {});
  await writeToAna(app.world, 'The kiln is hot');
  await expect(page.getByText('The kiln is hot')).toBeVisible();
  const readPaths = async () => {
    const { requests } = await app.world.control('received', {});
    return requests
      .filter(({ path, headers }) => path.includes('/messages') && headers['user-agent'])
      .map(({ path }) => path.replace(/\?.*/, ''));
  };
  await expect.poll(readPaths).toHaveLength(2);
  await page.waitForTimeout(500);
  expect((await readPaths()).toSorted()).toEqual([
    '/api/mobile/v1/community/1/messages/unread_chat_rooms',
    '/api/mobile/v3/community/1/messages',
  ]);
});

test('sockets and lists come back after the platform cut and refused the line', async ({
  app,
  page,
}) => {
  const { world } = app;
  await world.control('fail', { path: '/cable', times: 4 });
  await world.control('forget-received', {});
  expect(await world.control('cut-sockets', {})).toEqual({ count: 2 });
  await writeToAna(world, 'Said meanwhile');
  await expect(page.getByText('Said meanwhile')).toBeVisible();
  await expect.poll(() => countSockets(world)).toBe(2);

  await writeToAna(world, 'Said afterwards');
  await expect(page.getByText('Said afterwards')).toBeVisible();
});

test('sockets and lists come back with the network', async ({ app, page, context }) => {
  const { world } = app;
  await context.setOffline(true);
  await world.control('cut-sockets', {});
  await writeToAna(world, 'Said meanwhile');
  await expect(page.getByText('Said meanwhile')).toBeHidden();

  await world.control('forget-received', {});
  await context.setOffline(false);
  await expect(page.getByText('Said meanwhile')).toBeVisible();
  await expect.poll(() => countSockets(world)).toBe(2);
  await writeToAna(world, 'Said afterwards');
  await expect(page.getByText('Said afterwards')).toBeVisible();
});
