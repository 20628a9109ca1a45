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
  const option = (name: string) => page.getByRole('dialog').getByRole('button', { name });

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

/** Half a second apart by the page's clock: on a busy machine the second tap would come too late. */
async function tapTwice(page: Page, target: Locator) {
  const { x, y, width, height } = (await target.boundingBox())!;
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 5000));
  for (const wait of [500, 1200]) {
    await page.touchscreen.tap(x + width / 2, y + height / 2);
    await page.clock.runFor(wait);
  }
  await page.clock.resume();
}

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
      // Until then a press there counts as the second tap on what has asked.
      await page.waitForTimeout(800);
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

  test('an impatient second tap leaves open what the first has opened', async ({ app, page }) => {
    await app.signIn();
    await page.clock.install();
    await app.open('/');
    const menu = page.getByRole('dialog');
    await tapTwice(page, page.getByRole('tab', { name: 'New Post' }));
    await expect(menu).toBeVisible();
    await menu.getByRole('button', { name: 'Create a post' }).tap();
    await tapTwice(page, page.getByRole('button', { name: 'Select Space' }));
    await expect(page.getByRole('dialog', { name: 'Select a space' })).toBeVisible();
    // From then on a press beside it closes it.
    await page.touchscreen.tap(200, 30);
    await expect(page.getByRole('dialog', { name: 'Select a space' })).toBeHidden();
    // Where "Cancel" was, Home lists the communities.
    await tapTwice(page, page.getByRole('button', { name: 'Cancel' }).filter({ visible: true }));
    await expect(page.getByTestId('community-switcher-button')).toBeInViewport();
    await expect(menu).toHaveCount(0);
  });

  test('an impatient second tap on a chat opens no thread in it, scrolling goes on', async ({
    app,
    page,
  }) => {
    await app.signIn();
    await page.clock.install();
    await app.open('/');
    await page.getByRole('tab', { name: 'Messages' }).click();
    const row = page.getByLabel(/^Chat Room Coffee corner Card/);
    const { y, height } = (await row.boundingBox())!;
    await tapTwice(page, row);
    const thread = page.getByText('Thread', { exact: true }).filter({ visible: true });
    await page.waitForTimeout(1000);
    await expect(thread).toHaveCount(0);
    await page.touchscreen.tap(200, y + height / 2);
    await expect(thread).toBeVisible();
  });
});
