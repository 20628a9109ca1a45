import type { Locator } from '@playwright/test';

import { expect, readPlace, test } from './app';
import { goBack } from './goBack';

test.beforeEach(async ({ app, page }) => {
  await app.signIn();
  await app.open('/');
  await expect(page.getByTestId('post-feed-flatlist')).toBeVisible();
});

/** Its count may follow the name. */
const tab = (name: string) => ({ name: new RegExp(`^${name}`) });

test('a space opens inside its tab, and pressing the tab again leads back', async ({ page }) => {
  await page.getByTestId('tab-Spaces').filter({ visible: true }).click();
  await page.getByRole('button', { name: 'Workbench' }).click();
  await expect.poll(() => readPlace(page)).toBe('makers BasicSpaceScreen');

  await page.getByRole('tab', tab('Search')).click();
  await expect.poll(() => readPlace(page)).toBe('makers Search');
  await page.getByRole('tab', tab('Home')).click();
  await expect.poll(() => readPlace(page)).toBe('makers BasicSpaceScreen');
  await page.getByRole('tab', tab('Home')).click();
  await expect.poll(() => readPlace(page)).toBe('makers Home');
});

test('a double tap opens one screen, and closes one', async ({ page }) => {
  const tapTwice = (target: Locator) =>
    // Both before the app has drawn anything, as on a phone that is busy with the next screen.
    target.evaluate((element: HTMLElement) => {
      element.click();
      element.click();
    });
  await page.getByTestId('tab-Members').click();
  await tapTwice(page.getByText('Ben Okafor').filter({ visible: true }).first());
  await page.getByRole('button', { name: /^Spaces/ }).click();
  await page.getByRole('button', { name: 'Workbench' }).click();
  await expect.poll(() => readPlace(page)).toBe('makers BasicSpaceScreen');
  await tapTwice(page.getByLabel('Go back').filter({ visible: true }));
  await expect(page.getByRole('heading', { name: 'Spaces' })).toBeVisible();
  await goBack(page);
  await expect.poll(() => readPlace(page)).toBe('makers MemberScreen');
  await goBack(page);
  await expect.poll(() => readPlace(page)).toBe('makers Home');
});

test('the create tab opens a sheet over the tab in view', async ({ page }) => {
  await page.getByRole('tab', tab('Search')).click();
  await page.getByRole('tab', tab('New Post')).click();
  await page.getByText('Create a post').click();
  await expect.poll(() => readPlace(page)).toBe('makers CreatePostScreen');
  // The composer covers the tabs.
  await expect(page.getByRole('tab', tab('Search'))).not.toBeInViewport();
});

test('reading all notifications takes the badge away', async ({ page }) => {
  const notifications = page.getByRole('tab', tab('Notifications'));
  await expect(notifications).toHaveText(/\d/);
  await notifications.click();
  await page.getByRole('button', { name: 'Mark notifications as read' }).click();
  await expect(page.getByText('Notifications marked as read')).toBeVisible();
  await expect(notifications).not.toHaveText(/\d/);
});

test('the tab key leads to nothing that is out of sight', async ({ page }) => {
  await page.getByRole('tab', { name: 'Notifications' }).click();
  await expect(page.getByText('Lead, light and patience').filter({ visible: true })).toBeVisible();
  const readFocused = () =>
    page.evaluate(() => {
      const { ariaLabel, textContent } = document.activeElement!;
      return ariaLabel ?? textContent;
    });
  // From the bar past its end and on from the page's start, where the home screen lies.
  const reached: (string | null)[] = [];
  while (reached.length < 20 && reached.at(-1) !== 'Archive') {
    await page.keyboard.press('Tab');
    reached.push(await readFocused());
  }
  expect(reached).toContain('Notification settings');
  expect(reached).not.toContain('Profile Image');
  // The row opens, and the page stays where it was.
  await expect(page.locator(':focus')).toHaveText('Archive');
  await expect(page.getByTestId('tab-ArchivedNotificationsScreen')).toBeInViewport({ ratio: 1 });
  await expect(page.getByText('Lead, light and patience').filter({ visible: true })).toBeInViewport(
    {
      ratio: 1,
    },
  );
});
