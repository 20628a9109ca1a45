import { ANA, expect, test } from './app';
import { writeToAna } from './chat';

test.beforeEach(async ({ app, page }) => {
  await app.signIn(ANA);
  await app.open('/');
  await expect(page.getByTestId('post-feed-flatlist')).toBeVisible();
});

test('the badges follow what others write and what is read elsewhere', async ({ app, page }) => {
  const messages = page.getByRole('tab', { name: 'Messages' });
  const notifications = page.getByRole('tab', { name: 'Notifications' });
  await expect(messages).toHaveText(/\d/);
  await expect(notifications).toHaveText(/\d/);
  const unreadRooms = Number(await messages.textContent());

  await writeToAna(app.world, 'Are you there?');
  await expect(messages).toHaveText(String(unreadRooms + 1));

  await app.world.as(ANA, 'POST', '/v3/community/1/notifications/mark_all_as_read');
  await expect(notifications).not.toHaveText(/\d/);
  await expect(page.getByRole('tab', { name: 'Home' })).not.toHaveText(/\d/);
});
