import type { Locator, Page } from '@playwright/test';

import { expect } from './app';
import { testInRoom } from './chatWindow';

const test = testInRoom('Roof repair crew');

const choose = ({ page }: { page: Page }, action: string) =>
  page.getByRole('button', { name: action, exact: true }).click();
const chip = (message: Locator, name: string) => message.getByRole('button', { name });

test('a reaction is added and taken back, and the others see it', async ({ app, ana, ben }) => {
  const { world } = app;
  const knee = ana.card('We trust the knee.');
  await ana.hold('We trust the knee.');
  await choose(ana, 'Heart');
  await expect(chip(knee, 'Heart, 1')).toHaveAttribute('aria-pressed', 'true');

  // The others hear of it with the next message.
  await ana.send('Half past it is');
  await expect(ana.message('Half past it is')).toBeInViewport({ ratio: 1 });
  await expect(ben.message('Half past it is')).toBeVisible();
  const seenByBen = chip(ben.card('We trust the knee.'), 'Heart');
  await expect(seenByBen).toHaveAccessibleName('Heart, 1');
  await seenByBen.click();
  await expect(seenByBen).toHaveAccessibleName('Heart, 2');

  await world.control('fail', { path: '/reactions', status: 422, delay: 3000, times: 1 });
  await seenByBen.click();
  await expect(seenByBen).toHaveAccessibleName('Heart, 1');
  await expect(ben.page.getByText('Unable to react to message.')).toBeVisible();
  await expect(seenByBen).toHaveAccessibleName('Heart, 2');
  await seenByBen.click();
  await expect(seenByBen).toHaveAttribute('aria-pressed', 'false');
});

test('a message is pinned for everybody, and unpinned', async ({ app, ana, ben }) => {
  const pinned = ({ page }: { page: Page }) => page.getByTestId('pinned-message');
  await expect(pinned(ana)).toContainText('The plan');

  await app.world.control('fail', { method: 'PUT', path: '/pin_message', status: 422, times: 1 });
  await ana.hold('Nine is a rumour.');
  await choose(ana, 'Pin to chat');
  await expect(ana.page.getByText('Request failed.')).toBeVisible();
  await expect(pinned(ana)).toContainText('The plan');
  await choose(ana, 'Pin to chat');
  await expect(pinned(ana)).toContainText('Nine is a rumour.');
  await expect(ana.card('Nine is a rumour.')).toContainText('Pinned to chat');

  // Requests within two seconds share one answer.
  await expect(async () => {
    await ben.openAgain();
    await expect(pinned(ben)).toContainText('Nine is a rumour.', { timeout: 1000 });
  }).toPass();
  await ben.hold('Nine is a rumour.');
  await choose(ben, 'Unpin from chat');
  await expect(pinned(ben)).toBeHidden();
});

test('a message is deleted on both sides, once the platform agrees', async ({ app, ana, ben }) => {
  await app.world.control('fail', { method: 'DELETE', path: '/messages', status: 503, times: 1 });
  const text = 'We trust the knee.';
  const thread = ana.page.getByText('Thread', { exact: true });
  await ana.message(text).click();
  await expect(thread).toBeVisible();

  for (const isRefused of [true, false]) {
    await ben.hold(text);
    await choose(ben, 'Delete Message');
    await ben.page.getByText('Are you sure you want to delete this message?').waitFor();
    // Which one is said: the list may have moved under the finger.
    await expect(ben.page.getByText(text).filter({ visible: true })).toHaveCount(2);
    await ben.page.getByText('Delete Message').filter({ visible: true }).last().click();
    if (isRefused) {
      await ben.page.getByRole('button', { name: 'OK', exact: true }).click();
      await expect(ben.message(text)).toBeVisible();
    }
  }
  await expect(ben.message(text)).toBeHidden();
  // Its thread closes for whoever was reading it.
  await expect(thread).toBeHidden();
  await expect(ana.message('My knee says otherwise.')).toBeVisible();
  await expect(ana.message(text)).toBeHidden();
});

test('a long press on a picture is one on its message', async ({ ana }) => {
  await ana.page.mouse.move(200, 400);
  const picture = ana.page.getByLabel('birds.gif');
  await expect(async () => {
    await ana.page.mouse.wheel(0, -200);
    await expect(picture).toBeInViewport({ ratio: 1, timeout: 300 });
  }).toPass();
  // A press ends when the list moves, and it still settles.
  let place: unknown;
  await expect(async () => {
    const before = place;
    place = await picture.boundingBox();
    expect(place).toEqual(before);
  }).toPass({ intervals: [300] });
  await picture.click({ delay: 700 });
  await expect(ana.page.getByText('Copy Text')).toBeVisible();
});

test('a message is kept as a bookmark', async ({ app, ana }) => {
  const { world } = app;
  await world.control('fail', { method: 'POST', path: '/bookmarks', status: 422, times: 1 });
  const banner = ana.card('Nine is a rumour.').getByText('Saved to bookmarks');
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

test.describe('with a finger', () => {
  test.use({ hasTouch: true });

  test('a second tap on a reaction opens no thread below it', async ({ ana: { page, ...ana } }) => {
    await ana.hold('We trust the knee.');
    const heart = page.getByRole('button', { name: 'Heart', exact: true });
    await heart.click({ trial: true });
    const { x, y } = (await heart.boundingBox())!;
    await page.touchscreen.tap(x + 10, y + 10);
    await page.touchscreen.tap(x + 10, y + 10);
    await page.waitForTimeout(1000);
    await expect(chip(ana.card('We trust the knee.'), 'Heart, 1')).toBeVisible();
    await expect(page.getByText('Thread', { exact: true })).toBeHidden();
  });
});
