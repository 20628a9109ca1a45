import type { Page } from '@playwright/test';

import { ANA, expect, test } from './app';
import { chatControls } from './chatWindow';

// Everyday actions on a platform that answers as loosely as it may.
test.use({ loose: true });

/** An alert stays until somebody closes it. */
test.afterEach(({ page }) => expect(page.getByRole('alertdialog')).toHaveCount(0));

const home = (page: Page) => page.getByTestId('post-feed-flatlist').filter({ visible: true });
const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });

test('whose session the platform has ended signs in again', async ({ app, page }) => {
  await app.open('/');
  await page.evaluate(() => window.localStorage.setItem('secure:auth-token', '"0_ended"'));
  await page.reload();
  await page.getByTestId('input-email').fill(ANA);
  await page.getByTestId('button-continue').click();
  await page.getByTestId('code-input').waitFor();
  const { code } = await app.world.control('code', { email: ANA });
  await page.keyboard.type(code);
  await expect(home(page)).toContainText('Workbench');
});

test('a post is liked and followed, a space left and joined, a setting changed', async ({
  app,
  page,
}) => {
  await app.signIn();
  await app.open('/c/who-is-who');
  await page.getByLabel('Who is who Details').click();
  const push = page.getByRole('switch', { name: 'Push notifications' });
  await push.click();
  await expect(push).not.toBeChecked();
  await page.getByLabel('leave space').click();
  await button(page, 'Confirm').click();
  await page.getByLabel('Who is who Details').click();
  await page.getByLabel('join space').click();
  await page.getByLabel('Who is who Details').click();
  await expect(page.getByLabel('leave space')).toBeVisible();

  await app.open('/c/loft-nights/soldering-for-the-nervous');
  const like = page.getByTestId(/^like-button/).filter({ visible: true });
  const before = (await like.getAttribute('aria-label')) ?? '';
  await like.click();
  await button(page, 'Follow').click();
  await page.waitForLoadState('networkidle');
  await expect(like).not.toHaveAttribute('aria-label', before);
  await expect(button(page, 'Unfollow')).toBeVisible();
});

test('what is read no longer counts, and a live that has ended leaves no banner', async ({
  app,
  page,
}) => {
  await app.signIn();
  await app.open('/');
  const notifications = page.getByRole('tab', { name: 'Notifications' });
  const live = page.getByTestId('live-banner');
  await expect(notifications).toHaveText(/\d/);
  await expect(live).toBeVisible();
  await app.world.control('fail', { path: '/live/banners', body: {} });
  await notifications.click();
  await button(page, 'Mark notifications as read').click();
  await expect(notifications).not.toHaveText(/\d/);
  // Until then the answer that told of the live counts as fresh.
  await page.waitForTimeout(2000);
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(live).toBeHidden();
});

test('a ticket is bought', async ({ app, page }) => {
  await app.signIn();
  await app.open('/c/loft-nights/bind-your-first-book');
  const answer = page.getByTestId('post-event-card-rsvp-button').filter({ visible: true });
  await answer.click();
  await page
    .frameLocator('iframe[title="Embedded page"]')
    .getByRole('button', { name: 'Pay €25.00' })
    .click();
  await expect(answer).toHaveText('Going');
});

test('a question to an agent goes out once, and is answered', async ({ app, page }) => {
  const { world } = app;
  const chats = '/v3/community/1/community_inbox/chats';
  await world.as(ANA, 'POST', chats, { community_bot_profile_id: 61 });
  await app.signIn();
  await app.open('/');
  await page.getByRole('tab', { name: 'Messages' }).click();
  await page.getByTestId('tab-Agents').click();
  await page.getByText('Loft helper').click();
  await world.control('forget-received', {});
  await chatControls(page).send('Where are the good scissors?');
  await expect(page.getByTestId(/^agent-chat-card/).last()).toContainText('You asked');
  const { requests } = await world.control('received', {});
  const sent = requests.filter(({ method, path }) => method === 'POST' && path.includes(chats));
  expect(sent).toHaveLength(1);
});
