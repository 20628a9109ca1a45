import type { Page } from '@playwright/test';

import { ANA, expect, test } from './app';

const row = (page: Page, name: string) =>
  page.getByRole('button', { name: `Chat Room ${name} Card`, exact: true });
const unreadDot = (page: Page, name: string) => row(page, name).getByLabel('Has Unread Messages');
const tab = (page: Page) => page.getByRole('tab', { name: 'Messages' });

/** A long press opens what can be done with the chat. */
async function choose(page: Page, name: string, action: string) {
  await row(page, name).click({ delay: 600 });
  await page.getByRole('button', { name: action, exact: true }).click();
}

test.beforeEach(async ({ app, page }) => {
  await app.signIn(ANA);
  await app.open('/');
  await tab(page).click();
  await expect(row(page, 'Back office')).toBeVisible();
});

test('a search finds rooms by their names', async ({ page }) => {
  const search = page.getByRole('textbox', { name: 'Search' });
  await search.fill('roof');
  await expect(row(page, 'Back office')).toBeHidden();
  await expect(row(page, 'Roof repair crew')).toBeVisible();
  await search.fill('nothing like it');
  await expect(page.getByText('No messages')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Send message' })).toBeHidden();
  await page.getByRole('button', { name: 'Clear' }).click();
  await expect(row(page, 'Back office')).toBeVisible();
  await expect(search).toHaveValue('');
});

test('a room is muted and marked unread', async ({ app, page }) => {
  const { world } = app;
  await expect(tab(page)).toHaveText('2');
  await choose(page, 'Print & paper', 'Mute room');
  await expect(page.getByText('Chat muted')).toBeVisible();
  await choose(page, 'Print & paper', 'Unmute room');
  await expect(page.getByText('Chat unmuted')).toBeVisible();

  await world.control('fail', { method: 'PUT', path: '/mark_as_unread', status: 422, times: 1 });
  await choose(page, 'Print & paper', 'Mark unread');
  await expect(page.getByText('Request failed.')).toBeVisible();
  await expect(unreadDot(page, 'Print & paper')).toBeHidden();
  await choose(page, 'Print & paper', 'Mark unread');
  await expect(unreadDot(page, 'Print & paper')).toBeVisible();
  await expect(tab(page)).toHaveText('3');

  // What is unread already can't be marked so.
  await row(page, 'Print & paper').click({ delay: 600 });
  await expect(page.getByText('Leave chat')).toBeVisible();
  await expect(page.getByText('Mark unread')).toBeHidden();
});

test('a room is left once the platform agrees', async ({ app, page }) => {
  await app.world.control('fail', { method: 'DELETE', path: '/chat_room', status: 503, times: 1 });
  await choose(page, 'Roof repair crew', 'Leave chat');
  await page.getByText('Leave', { exact: true }).click();
  await page.getByRole('alertdialog').getByRole('button').click();
  await expect(page.getByText('You left the chat')).toBeHidden();

  // The sheet has stayed open for another try.
  await page.getByText('Leave chat').click();
  await page.getByText('Leave', { exact: true }).click();
  await expect(page.getByText('You left the chat')).toBeVisible();
  await expect(row(page, 'Roof repair crew')).toBeHidden();
  await expect(tab(page)).toHaveText('1');
});
