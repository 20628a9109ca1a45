import type { Locator, Page } from '@playwright/test';

import { expect, test } from './app';

test('the keyboard stays in what is open, chooses there, and returns to what opened it', async ({
  app,
  page,
}) => {
  await app.signIn();
  await app.open('/');
  const button = (name: string | RegExp) => page.getByRole('button', { name }).first();
  const walkThrough = async (opener: Locator, key: string, opened: Locator) => {
    await opener.press(key);
    // A menu is first drawn beside the screen, to be measured, and then anew.
    await expect(opened).toBeInViewport();
    await expect(opened).toBeFocused();
    const isOnHiddenPage = () =>
      page.evaluate(() => Boolean(document.activeElement?.closest('[aria-hidden="true"]')));
    for (let step = 0; step < 6; step++) {
      await page.keyboard.press('Tab');
      expect(await isOnHiddenPage()).toBe(false);
    }
  };

  const communities = page.getByTestId('community-switcher-button');
  await walkThrough(communities, 'Enter', page.getByRole('dialog', { name: 'Communities' }));
  await page.keyboard.press('Escape');
  await expect(communities).toBeFocused();

  const order = button('Latest');
  await walkThrough(order, 'Space', page.getByRole('menu'));
  await page.getByRole('menuitemcheckbox', { name: 'Popular' }).press('Space');
  await expect(button('Popular')).toBeFocused();
});

test('the second tap of a double tap neither answers a question nor presses what was below it', async ({
  app,
  page,
}) => {
  await app.signIn();
  await app.open('/c/workbench/beatrice-opened-this-morning');
  const doubleTap = async (target: Locator) => {
    // Also waits until it takes presses.
    await target.click({ trial: true });
    const { x, y, width, height } = (await target.boundingBox())!;
    await page.mouse.dblclick(x + width / 2, y + height / 2, { delay: 80 });
  };
  const option = (name: string) => page.getByRole('button', { name, exact: true });

  await page.getByRole('button', { name: 'Comment Options' }).first().click();
  await doubleTap(option('Delete comment'));
  await expect(page.getByText(/permanently removed/)).toBeVisible();
  await option('Cancel').click();

  // Below "Cancel" lie the tabs.
  await app.open('/');
  await page.getByRole('tab', { name: 'New Post' }).click();
  await doubleTap(option('Cancel'));
  await page.waitForTimeout(500);
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test.describe('with a finger', () => {
  test.use({ hasTouch: true });

  test('whoever taps elsewhere right after an answer is heard, the second tap of a double tap is not', async ({
    app,
    page,
  }) => {
    await app.signIn();
    await app.open('/');
    const cancel = page.getByRole('dialog').getByRole('button', { name: 'Cancel' });
    const newPost = page.getByRole('tab', { name: 'New Post' });
    const messages = page.getByRole('tab', { name: 'Messages' });
    const [below, elsewhere] = [(await newPost.boundingBox())!, (await messages.boundingBox())!];
    const answerAndTap = async ({ x, width, y }: typeof below) => {
      await newPost.tap();
      await cancel.tap({ trial: true });
      const row = (await cancel.boundingBox())!;
      const tapRow = (at: number) => page.touchscreen.tap(at, row.y + row.height / 2);
      await tapRow(below.x + below.width / 2);
      await page.touchscreen.tap(x + width / 2, y + 10);
    };
    await answerAndTap(below);
    await page.waitForTimeout(500);
    await expect(cancel).toBeHidden();
    await answerAndTap(elsewhere);
    await expect(messages).toHaveAttribute('aria-selected', 'true');
  });

  test('the second tap on a chat opens no thread in it, scrolling goes on', async ({
    app,
    page,
  }) => {
    await app.signIn();
    await page.clock.install();
    await app.open('/');
    await page.getByRole('tab', { name: 'Messages' }).click();
    const { y, height } = (await page.getByLabel(/^Chat Room Coffee corner Card/).boundingBox())!;
    const tap = () => page.touchscreen.tap(200, y + height / 2);
    // A busy machine takes longer to open the room than a hand between two taps.
    await page.clock.pauseAt(Date.now() + 60_000);
    await tap();
    const message = page.getByLabel(/^Message Text Sent By/).first();
    while (!(await message.isVisible())) await page.clock.runFor(1);
    await tap();
    await page.clock.resume();
    const thread = page.getByText('Thread', { exact: true }).filter({ visible: true });
    await page.waitForTimeout(1000);
    await expect(thread).toHaveCount(0);
    await tap();
    await expect(thread).toBeVisible();
  });

  /** Presses the row, and then the page above it, while both still move. */
  async function pressEarly(page: Page, row: Locator) {
    const { x, y } = (await row.boundingBox())!;
    await page.touchscreen.tap(x + 20, y + 5);
    await page.touchscreen.tap(x + 20, 100);
  }

  test('a menu takes no press before it stands', async ({ app, page }) => {
    await app.signIn();
    await app.open('/');
    const slowness = await page.addStyleTag({
      content: '* { animation-duration: 60s !important }',
    });
    await page.getByRole('tab', { name: 'New Post' }).tap();
    const row = page.getByRole('button', { name: 'Create a post' });
    await pressEarly(page, row);
    await slowness.evaluate((style: HTMLStyleElement) => style.remove());
    await row.tap();
    await expect(page.getByPlaceholder('Title')).toBeVisible();
  });

  test('a sheet takes no press before it stands', async ({ app, page }) => {
    await app.signIn();
    await page.clock.install();
    await app.open('/');
    await page.getByRole('tab', { name: 'Messages' }).click();
    await page.getByRole('button', { name: 'Chat Room Roof repair crew Card' }).click();
    // It comes after the messages, and a press ends when that moves them.
    await expect(page.frameLocator('iframe').locator('#content[contenteditable]')).toBeVisible();
    await page
      .getByLabel(/^Message Text/)
      .filter({ hasText: 'We trust' })
      .hover();
    await page.clock.pauseAt(Date.now() + 60_000);
    await page.mouse.down();
    const row = page.getByRole('button', { name: 'Reply in thread' });
    const isOnItsWay = () =>
      row.evaluateAll(([button]) => Boolean(button && button.getBoundingClientRect().y < 800));
    while (!(await isOnItsWay())) await page.clock.runFor(20);
    await page.mouse.up();
    await pressEarly(page, row);
    await page.clock.resume();
    await row.tap();
    await expect(page.getByText('Thread', { exact: true })).toBeVisible();
  });
});
