import type { Locator } from '@playwright/test';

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
