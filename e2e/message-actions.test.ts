import type { Locator } from '@playwright/test';

import { ANA, expect, test as base } from './app';
import { openChatWindow } from './chatWindow';

type Window = Awaited<ReturnType<typeof openChatWindow>>;

/** Both are in the room; Ana is an administrator. */
const test = base.extend<{ ana: Window; ben: Window }>({
  ana: async ({ browser, app }, provide) => {
    const ana = await openChatWindow(browser, app.world, ANA, 'Roof repair crew');
    await provide(ana);
    await ana.close();
  },
  ben: async ({ browser, app }, provide) => {
    const ben = await openChatWindow(browser, app.world, 'ben@kovalo.example', 'Roof repair crew');
    await provide(ben);
    await ben.close();
  },
});

const choose = ({ page }: Window, action: string) =>
  page.getByRole('button', { name: action, exact: true }).click();
const chip = (message: Locator, name: string) => message.getByRole('button', { name });

test('a reaction is added and taken back, and the others see it', async ({ app, ana, ben }) => {
  const { world } = app;
  const knee = ana.message('We trust the knee.');
  await ana.hold('We trust the knee.');
  await choose(ana, 'Heart');
  await expect(chip(knee, 'Heart, 1')).toHaveAttribute('aria-pressed', 'true');

  // The others hear of it with the next message.
  await ana.send('Half past it is');
  await expect(ben.message('Half past it is')).toBeVisible();
  const seenByBen = chip(ben.message('We trust the knee.'), 'Heart');
  await expect(seenByBen).toHaveAccessibleName('Heart, 1');
  await seenByBen.click();
  await expect(seenByBen).toHaveAccessibleName('Heart, 2');

  await world.control('fail', { path: '/reactions', status: 422, delay: 300, times: 1 });
  await seenByBen.click();
  await expect(seenByBen).toHaveAccessibleName('Heart, 1');
  await expect(ben.page.getByText('Unable to react to message.')).toBeVisible();
  await expect(seenByBen).toHaveAccessibleName('Heart, 2');
  await seenByBen.click();
  await expect(seenByBen).toHaveAttribute('aria-pressed', 'false');
});

test('a message is pinned for everybody, and unpinned', async ({ app, ana, ben }) => {
  const pinned = ({ page }: Window) => page.getByTestId('pinned-message');
  await expect(pinned(ana)).toContainText('The plan');

  await app.world.control('fail', { method: 'PUT', path: '/pin_message', status: 422, times: 1 });
  await ana.hold('Nine is a rumour.');
  await choose(ana, 'Pin to chat');
  await expect(ana.page.getByText('Request failed.')).toBeVisible();
  await expect(pinned(ana)).toContainText('The plan');
  await choose(ana, 'Pin to chat');
  await expect(pinned(ana)).toContainText('Nine is a rumour.');
  await expect(ana.message('Nine is a rumour.')).toContainText('Pinned to chat');

  await ben.openAgain();
  await expect(pinned(ben)).toContainText('Nine is a rumour.');
  await ben.hold('Nine is a rumour.');
  await choose(ben, 'Unpin from chat');
  await expect(pinned(ben)).toBeHidden();
});

test('a message is deleted on both sides, once the platform agrees', async ({ app, ana, ben }) => {
  await app.world.control('fail', { method: 'DELETE', path: '/messages', status: 503, times: 1 });
  const isShown = ({ message }: Window) => message('We trust the knee.');
  await expect(isShown(ana)).toBeVisible();

  for (const isRefused of [true, false]) {
    await ben.hold('We trust the knee.');
    await choose(ben, 'Delete Message');
    await ben.page.getByText('Are you sure you want to delete this message?').waitFor();
    await ben.page.getByText('Delete Message').last().click();
    if (isRefused) {
      await ben.page.getByRole('button', { name: 'OK', exact: true }).click();
      await expect(isShown(ben)).toBeVisible();
    }
  }
  await expect(isShown(ben)).toBeHidden();
  await expect(isShown(ana)).toBeHidden();
});

test('a message is kept as a bookmark', async ({ app, ana }) => {
  const { world } = app;
  await world.control('fail', { method: 'POST', path: '/bookmarks', status: 422, times: 1 });
  const banner = ana.message('Nine is a rumour.').getByText('Saved to bookmarks');
  await ana.hold('Nine is a rumour.');
  await choose(ana, 'Bookmark message');
  await expect(ana.page.getByText('Request failed.')).toBeVisible();
  await expect(banner).toBeHidden();

  await ana.hold('Nine is a rumour.');
  await choose(ana, 'Bookmark message');
  await expect(banner).toBeVisible();
  await ana.hold('Nine is a rumour.');
  await choose(ana, 'Remove bookmark');
  await expect(banner).toBeHidden();
});
